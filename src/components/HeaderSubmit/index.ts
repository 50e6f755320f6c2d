export { useHeaderRightSubmit } from './useHeaderRightSubmit'
