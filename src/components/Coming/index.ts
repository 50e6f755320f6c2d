export { Coming } from './Coming'
export { createComingStack } from './createComingStack'
export { isBuilt } from './isBuilt'
