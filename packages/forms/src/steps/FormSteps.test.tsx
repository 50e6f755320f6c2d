/*
 * Runs a booking form of two steps through its buttons and checks what reaches the callbacks and
 * the fields. The handlers given to useFormSteps, and some of the steps' own, write into one
 * shared mock, so that a single list shows their order. The first test covers values per step and
 * a failing step, the second data that arrives while the form is already in use. Time is faked and
 * moves on only through the press helper.
 */
import { Button } from '@habitra/shared-ui'
import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { TextInput } from 'react-native'
import { number, object, string } from 'yup'
import { useFormActions } from '../form/accessors'
import { FormField } from '../form/FormField'
import { FormSteps, FormStepFields, type FormStepConfig } from './FormSteps'
import { FormStepsIndicator } from './FormStepsIndicator'
import { useFormSteps } from './useFormSteps'

const calls = jest.fn()
beforeEach(() => {
  // The mock is shared by the tests, and calls left from one would break the exact list in the
  // other.
  calls.mockReset()
  jest.useFakeTimers()
})

const Field = ({ name }: { name: string }) => (
  <FormField name={name}>
    {({ value, setValue }) => (
      <TextInput
        role="searchbox"
        aria-label={name}
        value={typeof value === 'string' ? value : ''}
        onChangeText={setValue}
      />
    )}
  </FormField>
)

function Save() {
  const { submit } = useFormActions()
  // Submitting rejects when a step's handler fails; recording the message makes that visible and
  // leaves no unhandled rejection.
  return <Button onPress={() => void submit().catch((error: Error) => calls(error.message))}>Save</Button>
}

/**
 * No field is drawn for pets. Its place in the schema is enough for the step to be given the
 * value.
 */
const guest = {
  label: 'Guest',
  value: 'guest',
  validationSchema: object({ name: string().required(), pets: number() }),
}
const stay = { label: 'Stay', value: 'stay', validationSchema: object({ note: string() }) }

function Booking({ steps }: { steps: FormStepConfig[] }) {
  const { formStepsProps, formStepsIndicatorProps } = useFormSteps({
    steps,
    onSubmit: (values) => calls('all', values),
    onNext: ({ activeStep }) => calls('next', activeStep),
    onComplete: () => calls('complete'),
  })
  return (
    <FormSteps {...formStepsProps}>
      <Save />
      <FormStepsIndicator {...formStepsIndicatorProps} includeNavigation />
      <FormStepFields step="guest">
        <Field name="name" />
      </FormStepFields>
      <FormStepFields step="stay">
        <Field name="note" />
      </FormStepFields>
    </FormSteps>
  )
}

/** As somebody presses who has seen the step: later than the second half of a double press. */
async function press(name: string) {
  act(() => jest.advanceTimersByTime(1000))
  // The async act lets the promises of validation and submit settle before the test looks at the
  // screen.
  await act(async () => fireEvent.press(screen.getByRole('button', { name })))
}

test('each step gets its own values, the last one hands on all, and one that fails is not left', async () => {
  // Fails on the first call only, so the same step can be sent again and get through.
  const saveGuest = jest.fn().mockRejectedValueOnce(new Error('offline'))
  const steps = [
    { ...guest, initialValues: { name: 'Ada', pets: 0 }, onSubmit: saveGuest },
    { ...stay, initialValues: { note: '' }, onSubmit: (values: object) => calls('stay', values) },
  ]
  render(<Booking steps={steps} />, { wrapper: ThemeProvider })
  await press('Save')
  expect(screen.getByLabelText('name')).toBeOnTheScreen()

  await press('Next')
  // The note is in the form too, but the guest schema doesn't name it, so this step doesn't get
  // it.
  expect(saveGuest).toHaveBeenLastCalledWith({ name: 'Ada', pets: 0 })
  expect(screen.queryByLabelText('name')).toBeNull()
  await press('Next')
  // The order matters: a step's own handler comes before its move, and the values of all steps
  // come last, after completion.
  expect(calls.mock.calls).toEqual([
    ['offline'],
    ['next', 0],
    ['stay', { note: '' }],
    ['next', 1],
    ['complete'],
    ['all', { name: 'Ada', pets: 0, note: '' }],
  ])
})

test("a step's data come in once, beside what was typed", async () => {
  // The key initialQuery is there even while its data are undefined, and that alone makes the form
  // wait instead of using initialValues.
  const steps = (note?: object) => [
    { ...guest, initialQuery: { data: { name: 'Ada' } } },
    { ...stay, initialQuery: { data: note } },
  ]
  render(<Booking steps={steps()} />, { wrapper: ThemeProvider })
  // Ada has been filled in by now, so this overwrites loaded data.
  await act(async () => fireEvent.changeText(screen.getByLabelText('name'), 'Eve'))
  await press('Next')
  await press('Next') // It waits for the data.
  screen.rerender(<Booking steps={steps({ note: 'Ring twice' })} />)
  expect(screen.getByLabelText('note')).toHaveProp('value', 'Ring twice')
  await press('Back')
  // The rerender passed a new object with Ada in it. Eve stays because a step that was filled once
  // is not filled again.
  expect(screen.getByLabelText('name')).toHaveProp('value', 'Eve')
  await press('Next')
  await press('Next')
  expect(calls).toHaveBeenLastCalledWith('all', { name: 'Eve', note: 'Ring twice' })
})
