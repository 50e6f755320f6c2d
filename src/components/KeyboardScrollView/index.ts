export { KeyboardScrollView } from './KeyboardScrollView'
