export interface StepsIndicatorState {
  /** Counted from 0. */
  activeStep: number
  totalSteps: number
  /** The last step is done, too. */
  isComplete: boolean
  defaultPreviousLabel: string
  defaultNextLabel: string
  /** Takes the place of the next label once all is done. */
  defaultSubmitLabel: string
  defaultSubmittingLabel: string
  previousDisabled: boolean
  previousLoading: boolean
  nextDisabled: boolean
  nextLoading: boolean
  previousLabel: string
  nextLabel: string
}

type Position = Pick<StepsIndicatorState, 'activeStep' | 'totalSteps'>

export const getIsFirstStep = ({ activeStep }: Pick<Position, 'activeStep'>) => activeStep === 0
export const getIsLastStep = ({ activeStep, totalSteps }: Position) => activeStep === totalSteps - 1
export const getIsComplete = ({ activeStep, totalSteps }: Position) => activeStep + 1 > totalSteps
export const getNextActiveStep = ({ activeStep, totalSteps }: Position) =>
  activeStep + 1 > totalSteps - 1 ? activeStep : activeStep + 1
export const getPreviousActiveStep = ({ activeStep }: Pick<Position, 'activeStep'>) => Math.max(activeStep - 1, 0)

export type StepLabels = Pick<
  StepsIndicatorState,
  'defaultPreviousLabel' | 'defaultNextLabel' | 'defaultSubmitLabel' | 'defaultSubmittingLabel'
>

export const createStepsState = (totalSteps: number, labels: StepLabels): StepsIndicatorState => ({
  activeStep: 0,
  totalSteps,
  isComplete: false,
  ...labels,
  previousDisabled: true,
  previousLoading: false,
  nextDisabled: false,
  nextLoading: false,
  previousLabel: labels.defaultPreviousLabel,
  nextLabel: labels.defaultNextLabel,
})

export function reducer(state: StepsIndicatorState, { type }: { type: 'prev' | 'next' }): StepsIndicatorState {
  const isNext = type === 'next'
  const activeStep = isNext ? getNextActiveStep(state) : getPreviousActiveStep(state)
  const isComplete = isNext && getIsComplete({ ...state, activeStep: state.activeStep + 1 })
  return {
    ...state,
    activeStep,
    isComplete,
    previousDisabled: getIsFirstStep({ activeStep }),
    nextLabel: isComplete ? state.defaultSubmitLabel : state.defaultNextLabel,
  }
}
