import { createContext, useContext, useLayoutEffect, useRef, type ReactNode } from 'react'
import type { AnyObjectSchema } from 'yup'
import { useFormActions } from '../form/accessors'
import { copyValues } from '../form/copyValues'
import { Form } from '../form/Form'

export interface FormStepConfig {
  label: string
  /** The step's name, by which `FormStepFields` knows it. */
  value: string
  /** Checks the fields of this step, and names them. */
  validationSchema: AnyObjectSchema
  /** Count only where no step has a query. */
  initialValues?: object
  /** The read of this step's first values: until they are there, the form is loading. */
  initialQuery?: { data?: object | null }
  /** Gets the values of this step. The form stays at the step when it fails. */
  onSubmit?: (values: Record<string, unknown>) => unknown
}

export interface FormStepsProps<Values extends object> {
  children?: ReactNode
  steps: FormStepConfig[]
  activeStep: number
  onNext: () => Promise<{ isComplete: boolean }>
  onSubmit: (values: Values) => unknown
}

const ActiveStepNameContext = createContext('')

/** One form for all steps: the values of earlier steps stay in it. */
export function FormSteps<Values extends object>({
  children,
  steps,
  activeStep,
  onNext,
  onSubmit,
}: FormStepsProps<Values>) {
  const step = steps[activeStep]
  const hasQueries = steps.some((each) => 'initialQuery' in each)
  const initialValues = Object.assign({}, ...steps.map((each) => each.initialValues))

  const submitStep = async (values: Values) => {
    await step?.onSubmit?.(pickFields(values, step.validationSchema))
    const { isComplete } = await onNext()
    if (isComplete) await onSubmit(values)
  }

  return (
    <ActiveStepNameContext value={step?.value ?? ''}>
      <Form<Values>
        initialValues={hasQueries ? undefined : initialValues}
        validationSchema={step?.validationSchema}
        onSubmit={submitStep}
      >
        {step && hasQueries && <StepData {...step} />}
        {children}
      </Form>
    </ActiveStepNameContext>
  )
}

/** Shows its fields while their step is the active one. */
export const FormStepFields = ({ step, children }: { step: string; children?: ReactNode }) =>
  step === useContext(ActiveStepNameContext) ? children : null

/** Brings the data of each step into the form once, beside what has been typed. */
function StepData({ value: step, initialQuery }: Pick<FormStepConfig, 'value' | 'initialQuery'>) {
  const { addValues, setLoading } = useFormActions()
  const filled = useRef(new Set<string>())
  const data = initialQuery?.data
  const isWaiting = initialQuery !== undefined && !data
  // Before the fields are seen: nobody is to type into them and lose it.
  useLayoutEffect(() => {
    setLoading(isWaiting)
    if (!data || filled.current.has(step)) return
    filled.current.add(step)
    addValues(copyValues(data))
  }, [step, data, isWaiting, addValues, setLoading])
  return null
}

const pickFields = (values: object, { fields }: AnyObjectSchema) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => name in fields))
