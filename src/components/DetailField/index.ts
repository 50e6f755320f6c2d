export { DetailField } from './DetailField'
