export { AccessStack } from './AccessStack'
export { MyAccessStack } from './MyAccessStack'
export { NewBuildingCode } from './NewBuildingCode'
