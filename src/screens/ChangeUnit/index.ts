export { default } from './ChangeUnit'
