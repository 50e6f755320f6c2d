/*
 * Tests the submit button inside a real form, once with a handler and once with a rule whose
 * promises the test resolves itself. Fake timers let it step through the button's delay of 150 ms.
 */
import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { mixed, object } from 'yup'
import { useSetFieldValue } from './accessors'
import { Form } from './Form'
import { FormSubmit } from './FormSubmit'

beforeEach(() => jest.useFakeTimers())

const button = () => screen.getByRole('button')

test('submits once however often it is pressed, and says that it does', async () => {
  let reply = () => {}
  const onSubmit = jest.fn(() => new Promise<void>((resolve) => (reply = resolve)))
  render(
    <Form onSubmit={onSubmit}>
      <FormSubmit label="Save" submittingLabel="Saving..." />
    </Form>,
    { wrapper: ThemeProvider },
  )
  // Both presses fall into one `act`, before the button is drawn as disabled, so the submission
  // itself has to turn the second one away.
  await act(async () => {
    fireEvent.press(button())
    fireEvent.press(button())
  })
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(button()).toBeDisabled()
  expect(button()).toHaveTextContent('Saving...')
  await act(async () => reply())
  expect(button()).toBeEnabled()
  expect(button()).toHaveTextContent('Save')
})

test('only a check that takes long disables it', async () => {
  let end = (_isValid: boolean) => {}
  const slow = mixed().test('slow', () => new Promise<boolean>((resolve) => (end = resolve)))
  let change = (_value: unknown) => {}
  function Field() {
    change = useSetFieldValue('code')
    return null
  }
  render(
    <Form validationSchema={object({ code: slow })}>
      <Field />
      <FormSubmit />
    </Form>,
    { wrapper: ThemeProvider },
  )
  await act(async () => change(1))
  // Lets the check start, which happens on a timer after the change. From there 149 ms leave the
  // button enabled and one more disables it.
  await act(async () => jest.advanceTimersByTime(0))
  await act(async () => jest.advanceTimersByTime(149))
  expect(button()).toBeEnabled()
  await act(async () => jest.advanceTimersByTime(1))
  expect(button()).toBeDisabled()
  await act(async () => end(true))
  // The delay holds for the end of a check too, so the button needs another 150 ms to come back.
  await act(async () => jest.advanceTimersByTime(150))
  expect(button()).toBeEnabled()
})
