export { EmbeddedTextInput } from './EmbeddedTextInput'
