export { ModeButtons } from './ModeButtons'
export { useChoiceColors } from './useChoiceColors'
