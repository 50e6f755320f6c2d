/*
 * Tests the fields that are chosen rather than typed, inside a real Form: what they store, when
 * their errors show and when they are closed. Before each test a form with the shared Fields is
 * drawn. Tests that need other values draw a second form, and `screen` then looks at that latest
 * one.
 */
import { Button } from '@habitra/shared-ui'
import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { array, boolean, object, string } from 'yup'
import { Form } from '../form/Form'
import { useSubmitForm } from '../form/accessors'
import { FormButtonGroup } from './FormButtonGroup'
import { FormCheckbox } from './FormCheckbox'
import { FormCheckboxGroup } from './FormCheckboxGroup'
import { FormMultiSelectField } from './FormMultiSelectField'
import { FormNumberInputField } from './FormNumberInputField'
import { FormSlider } from './FormSlider'
import { FormStaticTextField } from './FormStaticTextField'
import { FormSwitch } from './FormSwitch'
import { FormWeekdayPicker } from './FormWeekdayPicker'

const onSubmit = jest.fn()

/**
 * `terms` is missing from the initial values and `rooms` starts with one entry, so at first only
 * `terms` fails.
 */
const schema = object({ terms: boolean().required('Accept first'), rooms: array().min(1, 'Choose one') })
const rooms = [
  { label: 'Kitchen', value: 'k' },
  { label: 'Hall', value: 'h' },
]
/**
 * Ground has the value 0, which must count as a real choice and not as an empty one.
 */
const floors = [
  { label: 'Ground', value: 0 },
  { label: 'Attic', value: 9 },
]

/**
 * Save stands inside the form because useSubmitForm needs the form around it.
 */
function Fields() {
  const submit = useSubmitForm()
  return (
    <>
      <FormCheckbox name="terms" label="Terms" />
      <FormCheckboxGroup name="rooms" label="Rooms" items={rooms} />
      <FormSwitch name="alerts" label="Alerts" />
      <FormSwitch name="sound" />
      <FormButtonGroup name="floor" options={floors} />
      <FormSlider name="level" min={10} assistiveText="Level" />
      <Button onPress={submit}>Save</Button>
    </>
  )
}

beforeEach(() => {
  // Drops the calls and also the pending promise that the first test sets as return value.
  onSubmit.mockReset()
  render(
    <Form initialValues={{ rooms: ['k'] }} validationSchema={schema} onSubmit={onSubmit}>
      <Fields />
    </Form>,
    { wrapper: ThemeProvider },
  )
})

/**
 * The async act waits for the state updates that follow a press, such as those of the validation.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('checkbox', { name })))

test('what is chosen reaches the form; a slider that was never moved adds nothing', async () => {
  // With nothing stored the slider stands at its `min` of 10.
  expect(screen.getByRole('slider', { name: 'Level' })).toHaveAccessibilityValue({ now: 10 })
  // Kitchen is chosen from the start, so its press takes it away and ['k'] ends as ['h'].
  for (const name of ['Terms', 'Hall', 'Kitchen', 'Alerts', 'sound']) await press(name)
  expect(screen.getByRole('checkbox', { name: 'Hall' })).toBeChecked()
  expect(screen.getByRole('checkbox', { name: 'Kitchen' })).not.toBeChecked()

  const floor = (name: string) => screen.getByLabelText(name)
  // An undefined floor must not be taken for the value 0.
  expect(floor('Ground')).not.toBeChecked()
  await act(async () => fireEvent.press(floor('Ground')))
  expect(floor('Ground')).toBeChecked()

  // A promise that never settles keeps the form submitting, so the closed fields can be checked
  // below.
  onSubmit.mockReturnValue(new Promise(() => {}))
  await act(async () => fireEvent.press(screen.getByRole('button')))
  // `level` is not expected here: the 10 on the slider is only shown, not stored.
  expect(onSubmit.mock.calls[0][0]).toEqual({ terms: true, rooms: ['h'], alerts: true, sound: true, floor: 0 })
  for (const field of [...screen.getAllByRole('checkbox'), screen.getByRole('slider'), floor('Attic')])
    expect(field).toBeDisabled()
})

test('an error shows once its field was left or changed', async () => {
  // Terms is invalid all along, but a change to another field must not bring its error out.
  await press('Alerts')
  expect(screen.queryByText('Accept first')).toBeNull()
  await act(async () => fireEvent(screen.getByRole('checkbox', { name: 'Terms' }), 'blur'))
  expect(screen.getByText('Accept first')).toBeOnTheScreen()
  // Kitchen is the only room chosen; taking it away leaves an empty list, which breaks min(1) and
  // shows the error by the change alone, without a blur.
  await press('Kitchen')
  expect(screen.getByText('Choose one')).toBeOnTheScreen()
})

test('a value that is chosen elsewhere is stored through the press; clearing it asks for another', async () => {
  // An emptied place has to fail here, so that clearing the field has an error to show.
  const place = object({ place: string().required('Choose a place') })
  render(
    <Form initialValues={{ place: 'Hall' }} validationSchema={place}>
      <FormStaticTextField<string>
        name="place"
        label="Place"
        onPress={({ value, setValue }) => setValue(value === 'Hall' ? 'Kitchen' : 'Hall')}
      />
    </Form>,
    { wrapper: ThemeProvider },
  )
  // The accessible name joins label and value, so 'Place, Hall' turning into 'Place, Kitchen'
  // proves that the press stored a value.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Place, Hall' })))
  expect(screen.getByRole('button', { name: 'Place, Kitchen' })).toBeOnTheScreen()
  // Once cleared, the name is the bare label and the error is read out as the hint.
  await act(async () => fireEvent.press(screen.getByLabelText('clear value')))
  expect(screen.getByRole('button', { name: 'Place' })).toHaveProp('accessibilityHint', 'Choose a place')
})

test('nothing can be changed while the form loads: its data would take the place of it', async () => {
  // Without data the query counts as loading; drawing the same form again with data ends that.
  const form = (data?: object) => (
    <Form initialQuery={{ data }}>
      <Fields />
      <FormNumberInputField name="guests" label="Guests" />
    </Form>
  )
  const fields = () => [...screen.getAllByRole('checkbox'), screen.getByRole('slider'), screen.getByLabelText('Guests')]
  render(form(), { wrapper: ThemeProvider })
  for (const field of fields()) expect(field).toBeDisabled()
  await act(async () => screen.rerender(form({ guests: 2 })))
  for (const field of fields()) expect(field).toBeEnabled()
})

test('a list that the platform leaves at null has nothing chosen, and begins with the first choice', async () => {
  // Each field starts from null instead of a list. The multi-select only has to be drawn without
  // failing.
  render(
    <Form initialValues={{ halls: null, days: null, cities: null }}>
      <FormCheckboxGroup name="halls" items={[{ label: 'Lobby', value: 'l' }]} />
      <FormWeekdayPicker name="days" label="Days" />
      <FormMultiSelectField name="cities" label="Cities" options={[]} />
    </Form>,
    { wrapper: ThemeProvider },
  )
  for (const name of ['Lobby', 'Sunday']) {
    expect(screen.getByRole('checkbox', { name })).not.toBeChecked()
    // The first press has to build a list out of null.
    await press(name)
    expect(screen.getByRole('checkbox', { name })).toBeChecked()
  }
})
