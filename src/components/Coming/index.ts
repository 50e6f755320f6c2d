export { Coming } from './Coming'
export { isBuilt } from './isBuilt'
