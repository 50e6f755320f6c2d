export { ADD_BUTTON, AddButton } from './AddButton'
