export { UnitSelect } from './UnitSelect'
export { UnitSelectList } from './UnitSelectList'
