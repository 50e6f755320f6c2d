export { EnableTfaDialog } from './EnableTfaDialog'
export { useTfaCheck } from './useTfaCheck'
