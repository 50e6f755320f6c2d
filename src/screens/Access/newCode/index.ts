export { EnterNewCode } from './EnterNewCode'
export { NewCodeScreen } from './NewCodeScreen'
export { PickACodeInstructions } from './PickACodeInstructions'
export { WaitingForCodeToGenerate, WaitingForCodeToReplace } from './WaitingForCode'
