export { Coming } from './Coming'
