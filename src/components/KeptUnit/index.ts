export { KeptUnit } from './KeptUnit'
