import { useOneAtATime } from '@habitra/hooks'
import { useReducer } from 'react'
import { useKitTexts, useOwnTexts } from '../kitTexts'
import { createStepsState, getIsFirstStep, getIsLastStep, reducer, type StepLabels } from './steps'
import { english, spanish } from './strings'

export interface StepsIndicatorStep {
  label: string
}

interface StepPosition {
  activeStep: number
  totalSteps: number
}

export interface StepsIndicatorOptions<Step extends StepsIndicatorStep> extends Partial<StepLabels> {
  steps: Step[]
  /** The step changes once the handler is through, and stays when it fails. */
  onPrevious: (position: StepPosition & { isFirstStep: boolean }) => unknown
  onNext: (position: StepPosition & { isLastStep: boolean }) => unknown
  /** Called each time that the last step is done. */
  onComplete?: () => void
}

/** Keeps the active step of a `StepsIndicator`, and gives all that it shows. While a handler runs, a press does nothing. */
export function useStepsIndicator<Step extends StepsIndicatorStep>({
  steps,
  onPrevious,
  onNext,
  onComplete,
  ...labels
}: StepsIndicatorOptions<Step>) {
  const texts = useOwnTexts(english, spanish)
  const { submit } = useKitTexts()
  const totalSteps = steps.length
  const [state, dispatch] = useReducer(
    // An answer can bring further steps.
    (before: ReturnType<typeof createStepsState>, action: Parameters<typeof reducer>[1]) =>
      reducer({ ...before, totalSteps }, action),
    {
      defaultPreviousLabel: texts.back,
      defaultNextLabel: texts.next,
      defaultSubmitLabel: submit,
      defaultSubmittingLabel: texts.submitting,
      ...labels,
    },
    (allLabels) => createStepsState(totalSteps, allLabels),
  )
  const { activeStep, isComplete, previousLabel, nextLabel } = state
  const { previousDisabled, previousLoading, nextDisabled, nextLoading } = state
  const isFirstStep = getIsFirstStep(state)
  const isLastStep = getIsLastStep({ activeStep, totalSteps })

  const goBack = async () => {
    await onPrevious({ activeStep, totalSteps, isFirstStep })
    dispatch({ type: 'prev' })
    return false
  }
  const goOn = async () => {
    await onNext({ activeStep, totalSteps, isLastStep })
    dispatch({ type: 'next' })
    if (isLastStep) onComplete?.()
    return isLastStep
  }
  const move = useOneAtATime(true, (run: () => Promise<boolean>) => run())

  return {
    steps,
    activeStep,
    totalSteps,
    isFirstStep,
    isLastStep,
    isComplete,
    previousLabel,
    nextLabel,
    previousDisabled,
    previousLoading,
    nextDisabled,
    nextLoading,
    onPrevious: async () => {
      await move(goBack)
    },
    /** Resolves to whether this very call has completed the last step. */
    onNext: async () => ({ isComplete: (await move(goOn)) ?? false }),
  }
}
