export { TextInput } from './TextInput'
