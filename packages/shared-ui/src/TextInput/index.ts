export { TextInput } from './TextInput'
export { useCaretAtEnd } from './useCaretAtEnd'
