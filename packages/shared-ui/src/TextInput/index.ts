export { ClearableInput } from './ClearableInput'
export { TextInput } from './TextInput'
export { useCaretAtEnd } from './useCaretAtEnd'
