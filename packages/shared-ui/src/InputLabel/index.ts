export { InputLabel } from './InputLabel'
