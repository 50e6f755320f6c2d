export { ColorInputField } from './ColorInputField'
