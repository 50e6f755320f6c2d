export { BodyField, FieldIcon, pictureWidth } from './BodyField'
export { DetailField } from './DetailField'
export { DetailRow } from './DetailRow'
