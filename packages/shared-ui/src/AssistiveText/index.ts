export { AssistiveText, type AssistiveTextStatus } from './AssistiveText'
