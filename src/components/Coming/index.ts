export { Coming } from './Coming'
export { createComingStack } from './createComingStack'
