export { BodyField, FieldIcon, pictureWidth } from './BodyField'
export { DetailField } from './DetailField'
