export { AccessStack } from './AccessStack'
export { GuestAccessStack } from './guests'
export { MyAccessStack } from './MyAccessStack'
export { NewBuildingCode } from './NewBuildingCode'
