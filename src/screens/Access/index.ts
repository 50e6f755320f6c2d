export { AccessStack } from './AccessStack'
