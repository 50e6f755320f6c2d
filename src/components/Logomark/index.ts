export { Logomark } from './Logomark'
