export { FieldSeparator } from './FieldSeparator'
