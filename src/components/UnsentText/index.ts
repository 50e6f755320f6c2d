export { EndOfForm, UnsentText } from './UnsentText'
