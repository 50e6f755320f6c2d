export { Wrap } from './Wrap'
