export { Hoverable } from './Hoverable'
