export { AccessStack } from './AccessStack'
export { MyAccessStack } from './MyAccessStack'
