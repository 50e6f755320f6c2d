/*
 * Checks how the formik fields behave inside a real `Formik` form: when an error appears, which
 * value is checked, and what is sent. Each test draws some fields with `show`, plays events on
 * them through `fire`, and then reads the screen or the calls of `onSubmit`. One schema serves all
 * the tests, so a form has to satisfy its rules before a submit gets through.
 */
import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Formik } from 'formik'
import type { ReactNode } from 'react'
import { array, bool, object, string } from 'yup'
import {
  FormikCheckbox,
  FormikCheckboxGroup,
  FormikColorInputField,
  FormikCurrencyInputField,
  FormikRadioGroup,
  FormikStaticTextField,
  FormikSubmit,
  FormikTextInputField,
  FormikTimeInputField,
} from '.'

const onSubmit = jest.fn()
// A reset also drops the return value that a test has set, so a reply still pending in one test
// can't hold up a submit in the next.
beforeEach(() => onSubmit.mockReset())

/**
 * Only `name` fails when it is absent. The messages all differ, so a test can tell from the text
 * alone which rule was broken.
 */
const schema = object({
  name: string().required('No name'),
  price: string().matches(/00$/, 'No cents'),
  terms: bool().oneOf([true], 'Accept first'),
  days: array().max(1, 'One at most'),
  room: string().oneOf(['hall'], 'Not there'),
  color: string().matches(/^#\w{6}$/, 'No colour'),
})
/**
 * `ThemeProvider` stands around the form because the fields read their colours and spacing from
 * the theme.
 */
const show = (fields: ReactNode, initialValues = {}) =>
  render(
    <Formik initialValues={initialValues} validationSchema={schema} onSubmit={onSubmit}>
      <>{fields}</>
    </Formik>,
    { wrapper: ThemeProvider },
  )
/**
 * Formik checks values asynchronously. The awaited `act` lets that check and the drawing after it
 * finish before the test looks at the screen.
 */
const fire = (label: string, event: string, data: unknown = { nativeEvent: {} }) =>
  act(async () => fireEvent(screen.getByLabelText(label), event, data))

/**
 * Choices for `room` as well as for `days`: as a room only "hall" passes, as days either passes,
 * but not both together.
 */
const rooms = [
  { label: 'Hall', value: 'hall' },
  { label: 'Attic', value: 'attic' },
]

test('a text shows its error once it was left; a colour shows it at once', async () => {
  show(
    <>
      <FormikTextInputField name="name" label="Name" />
      <FormikColorInputField name="color" label="Colour" />
    </>,
  )
  // Emptying the name breaks its rule, but the field has not been left yet, so the error stays
  // hidden.
  await fire('Name', 'changeText', 'a')
  await fire('Name', 'changeText', '')
  expect(screen.queryByText('No name')).toBeNull()
  // A change to a colour that was not left yet is stored without a check, so there is no error to
  // show so far.
  await fire('Colour', 'changeText', 'ff')
  expect(screen.queryByText('No colour')).toBeNull()
  // Leaving the name checks the whole form. That finds the colour's error too, and the colour
  // shows it although it was never left itself.
  await fire('Name', 'blur')
  expect(screen.getByText('No name')).toBeOnTheScreen()
  expect(screen.getByText('No colour')).toBeOnTheScreen()
})

test('what is right at last keeps no error of what it was before', async () => {
  show(
    <>
      <FormikCheckbox name="terms" label="Terms" />
      <FormikCheckboxGroup name="days" items={rooms} />
      <FormikCurrencyInputField name="price" label="Price" />
      <FormikStaticTextField<string>
        name="room"
        label="Room"
        onPress={({ setValue, setTouched }) => {
          // The value is set and the field touched in one press. Were the check made at once, it
          // would still see "cellar" and leave "Not there" standing.
          setValue('hall')
          setTouched()
        }}
      />
    </>,
    { terms: false, days: ['attic', 'hall'], room: 'cellar' },
  )
  await fire('Room, cellar', 'press')
  expect(screen.queryByText('Not there')).toBeNull()
  await fire('Terms', 'press')
  // Takes "hall" out of the two chosen days, which leaves one, as many as the schema allows.
  await fire('Hall', 'press')
  expect(screen.queryByText(/Accept|One at most/)).toBeNull()
  // Unticks the box again. The first press has touched the field, so the error shows without a
  // blur.
  await fire('Terms', 'press')
  expect(screen.getByText('Accept first')).toBeOnTheScreen()

  // The amount is rounded as the field is left.
  await fire('Price', 'changeText', '12.5')
  // The "12.5" that was typed doesn't end in "00" and would fail; the check has to wait for the
  // rounded amount.
  await fire('Price', 'blur')
  expect(screen.getByLabelText('Price').props.value).toBe('$13')
  expect(screen.queryByText('No cents')).toBeNull()
})

test('a choice among radio buttons is told off once one of them was left', async () => {
  show(<FormikRadioGroup name="room" items={rooms} />)
  // The press stores "attic", which the schema refuses, but pressing a radio button doesn't touch
  // the field.
  await fire('Attic', 'press')
  expect(screen.queryByText('Not there')).toBeNull()
  await fire('Attic', 'blur')
  expect(screen.getByText('Not there')).toBeOnTheScreen()
})

test('the return key submits where it is asked to, with every field closed until the reply', async () => {
  // The promise runs its function as it is created, so `reply` is the real resolver before the
  // form is drawn.
  let reply = () => {}
  onSubmit.mockReturnValue(new Promise<void>((resolve) => (reply = resolve)))
  show(
    <>
      <FormikTextInputField name="name" label="Name" transformValue={(text) => text.toUpperCase()} submitOnEnter />
      <FormikStaticTextField<string>
        name="room"
        label="Room"
        onPress={({ value, setValue }) => setValue(value ? 'attic' : 'hall')}
      />
      <FormikTextInputField name="note" label="Note" />
      <FormikSubmit />
    </>,
  )
  await fire('Name', 'changeText', 'ada')
  await fire('Room', 'press')
  // This field lacks `submitOnEnter`, so its return key sends nothing.
  await fire('Note', 'submitEditing')
  expect(onSubmit).not.toHaveBeenCalled()
  await fire('Name', 'submitEditing')
  expect(onSubmit.mock.calls[0][0]).toEqual({ name: 'ADA', room: 'hall' })
  expect(screen.getByLabelText('Note')).toBeDisabled()
  expect(screen.getByRole('button', { name: 'Submitting...' })).toBeDisabled()
  await act(async () => reply())
  expect(screen.getByLabelText('Note')).toBeEnabled()
})

test('an amount sent with the return key is checked and sent as the field then shows it', async () => {
  // The other values are there to satisfy the schema; without a name the submit would be stopped
  // before `onSubmit`.
  show(<FormikCurrencyInputField name="price" label="Price" submitOnEnter />, {
    name: 'Ada',
    terms: true,
    room: 'hall',
  })
  await fire('Price', 'changeText', '12.5')
  // No blur comes first: the return key itself has to round 12.5 to 13.00 before the form is
  // checked and sent.
  await fire('Price', 'submitEditing')
  expect(screen.getByLabelText('Price').props.value).toBe('$13')
  expect(onSubmit.mock.calls[0]?.[0]).toMatchObject({ price: '13.00' })
})

test('a text that the platform leaves at null can be typed', async () => {
  show(<FormikTimeInputField name="entry" label="Entry" />, { entry: null })
  await fire('Entry', 'changeText', '12')
  expect(screen.getByLabelText('Entry').props.value).toBe('12:')
})
