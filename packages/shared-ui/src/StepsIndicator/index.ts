export type { StepsIndicatorState } from './steps'
export { StepsIndicator, type StepsIndicatorProps } from './StepsIndicator'
export { useStepsIndicator, type StepsIndicatorOptions, type StepsIndicatorStep } from './useStepsIndicator'
