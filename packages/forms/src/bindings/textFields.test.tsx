/*
 * Tests the typed fields inside a real Form: when errors show, how the return key submits, and how
 * text is changed between the input and the form. `show` draws the fields and `fire` sends events
 * to them by label.
 */
import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { number, object, string } from 'yup'
import { Form } from '../form/Form'
import { FormCurrencyInputField } from './FormCurrencyInputField'
import { FormNumberInputField } from './FormNumberInputField'
import { FormPasswordInputField } from './FormPasswordInputField'
import { FormTextInputField } from './FormTextInputField'

const onSubmit = jest.fn()
// The reset also removes a return value, so a held reply cannot reach the next test.
afterEach(() => onSubmit.mockReset())

/**
 * Both are required, so a test that expects a submit has to give a name and a count, even if it
 * draws no field for them.
 */
const schema = object({ name: string().required('No name'), count: number().required('No count') })
const show = (fields: ReactNode, initialValues = {}) =>
  render(
    <Form initialValues={initialValues} validationSchema={schema} onSubmit={onSubmit}>
      {fields}
    </Form>,
    { wrapper: ThemeProvider },
  )

/**
 * The default stands in for the native event that focus, blur and submit handlers may read;
 * changeText passes its text instead.
 */
const fire = (label: string, event: string, data: unknown = { nativeEvent: {} }) =>
  act(async () => fireEvent(screen.getByLabelText(label), event, data))

test('a field shows its error once it was left, and no field for another', async () => {
  show([
    <FormTextInputField key="name" name="name" label="Name" />,
    <FormNumberInputField key="count" name="count" label="Count" />,
  ])
  // Focus alone must not show an error.
  await fire('Count', 'focus')
  expect(screen.queryByText('No count')).toBeNull()
  await fire('Count', 'blur')
  expect(screen.getByText('No count')).toBeTruthy()
  // Name is empty as well, yet leaving Count brings out no error for it.
  expect(screen.queryByText('No name')).toBeNull()
})

test('the return key submits where it is asked to, with every field closed until the reply', async () => {
  // The promise's executor runs at once, so `reply` is the real resolver before anything is
  // submitted.
  let reply = () => {}
  onSubmit.mockReturnValue(new Promise<void>((resolve) => (reply = resolve)))
  show(
    [
      <FormTextInputField key="name" name="name" label="Name" transformValue={(text) => text.toUpperCase()} />,
      <FormPasswordInputField key="password" name="password" label="Password" submitOnEnter />,
    ],
    { count: 1 },
  )
  await fire('Name', 'changeText', 'ada')
  // Name has no submitOnEnter, so its return key leaves the form alone.
  await fire('Name', 'submitEditing')
  expect(onSubmit).not.toHaveBeenCalled()

  await fire('Password', 'submitEditing')
  // 'ada' went through transformValue and is stored as 'ADA'; the password was never typed and is
  // not expected.
  expect(onSubmit.mock.calls[0][0]).toEqual({ count: 1, name: 'ADA' })
  expect(screen.getByLabelText('Name')).toBeDisabled()
  // Resolving the promise ends the submitting, which opens the fields again.
  await act(async () => reply())
  expect(screen.getByLabelText('Name')).toBeEnabled()
})

test('an e-mail address loses the blank that the keyboard puts after it', async () => {
  show(<FormTextInputField name="email" label="Email" textInputProps={{ keyboardType: 'email-address' }} />)
  // The trimming is skipped on the web, so this relies on the tests running as a native platform.
  await fire('Email', 'changeText', 'ada@example.com ')
  expect(screen.getByLabelText('Email').props.value).toBe('ada@example.com')
})

test('an amount is read and typed as currency, and kept as a number', async () => {
  // Name and count are there only to satisfy the schema.
  show(<FormCurrencyInputField name="price" label="Price" decimal submitOnEnter />, {
    name: 'Ada',
    count: 1,
    price: '1234.5',
  })
  expect(screen.getByLabelText('Price').props.value).toBe('$1,234.50')
  // While typing, the cents are not filled in; blur turns '$2,000' into '$2,000.00'.
  await fire('Price', 'changeText', '$2,000')
  expect(screen.getByLabelText('Price').props.value).toBe('$2,000')
  await fire('Price', 'blur')
  expect(screen.getByLabelText('Price').props.value).toBe('$2,000.00')
  await fire('Price', 'submitEditing')
  // The form holds the plain text '2000.00', without currency sign or comma.
  expect(onSubmit.mock.calls[0][0]).toMatchObject({ price: '2000.00' })
})
