export { isUpdateRequired } from './isUpdateRequired'
export { UpdateRequired } from './UpdateRequired'
