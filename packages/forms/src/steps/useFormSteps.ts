import { useStepsIndicator, type StepsIndicatorOptions } from '@habitra/shared-ui'
import type { FormStepConfig, FormStepsProps } from './FormSteps'

interface FormStepsOptions<Values extends object> extends Partial<
  Omit<StepsIndicatorOptions<FormStepConfig>, 'steps'>
> {
  steps: FormStepConfig[]
  /** Gets the values of all steps once the last one is through. */
  onSubmit: (values: Values) => unknown
}

/** A form in several steps: what `FormSteps` takes, and the `FormStepsIndicator` inside it. */
export function useFormSteps<Values extends object>({
  steps,
  onSubmit,
  onPrevious,
  onNext,
  ...options
}: FormStepsOptions<Values>) {
  const { onNext: goOn, ...indicator } = useStepsIndicator({
    ...options,
    steps: steps.map(({ label, value }) => ({ label, value })),
    onPrevious: (position) => onPrevious?.(position),
    onNext: (position) => onNext?.(position),
  })
  const { activeStep } = indicator
  const formStepsProps: Omit<FormStepsProps<Values>, 'children'> = { steps, activeStep, onNext: goOn, onSubmit }
  return { activeStep, formStepsIndicatorProps: indicator, formStepsProps }
}
