export { TextareaField } from './TextareaField'
