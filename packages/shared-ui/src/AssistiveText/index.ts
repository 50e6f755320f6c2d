export { AssistiveText, type AssistiveTextStatus } from './AssistiveText'
export { CharacterCount } from './CharacterCount'
