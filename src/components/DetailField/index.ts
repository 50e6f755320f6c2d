export { BodyField, FieldIcon } from './BodyField'
export { DetailField } from './DetailField'
