/*
 * Puts the Formik fields of the UI library into one booking form, filled at first with valid
 * values. Buttons above the fields swap the values for blank ones, restore them, or lock the
 * fields through a shared `disabled` prop. A valid submit appends the values as JSON to the status
 * text and then hangs until Reply is pressed, so the submitting state lasts as long as needed. The
 * keys of the start values, the schema and the `name` props have to agree, since Formik links them
 * by name.
 */
import {
  Button,
  FormikButtonGroup,
  FormikCheckbox,
  FormikCheckboxGroup,
  FormikColorInputField,
  FormikCurrencyInputField,
  FormikDateInputField,
  FormikDatepickerField,
  FormikIntlPhoneInputField,
  FormikNumberInputField,
  FormikPasswordInputField,
  FormikPhoneInputField,
  FormikRadioGroup,
  FormikSlider,
  FormikStaticTextField,
  FormikSubmit,
  FormikSwitch,
  FormikTextareaField,
  FormikTextInputField,
  FormikTimeInputField,
  FormikTimePickerField,
  FormikWeekdayPicker,
  Switch,
  Typography,
} from '@habitra/native-ui'
import { Formik } from 'formik'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { array, bool, number, object, string } from 'yup'

/**
 * Passes the schema as it stands, so Send works without touching a field. Reset returns here,
 * because `resetForm` without arguments goes back to `initialValues`.
 */
const booked = {
  guest: 'Ada',
  note: 'Ring twice',
  password: 'open',
  nights: 3,
  phone: '(415) 555-0132',
  abroad: '+442079460958',
  deposit: '120.00',
  color: '#336699',
  birthday: '12/10/1985',
  entry: '12:05 PM',
  arrival: '03/05/2025',
  breakfast: '08:30:00',
  days: [1, 3],
  terms: true,
  rooms: ['hall'],
  bed: 'double',
  heating: true,
  warmth: 70,
  meal: 'tea',
  key: 'Blue',
}

/**
 * Yup hands the field's path to the message function, so a blank guest reads "No guest" and one
 * rule serves the string fields.
 */
const text = string().required(({ path }) => `No ${path}`)
/**
 * `warmth` and `meal` have no rule here, so blanking them brings no error.
 */
const schema = object({
  guest: text,
  note: text,
  password: text,
  nights: number().required('No nights'),
  phone: text,
  abroad: text,
  deposit: text,
  color: text,
  birthday: text,
  entry: text,
  arrival: text,
  breakfast: text,
  days: array().min(1, 'No days'),
  terms: bool().oneOf([true], 'No terms'),
  rooms: array().min(1, 'No rooms'),
  bed: text,
  heating: bool().oneOf([true], 'No heating'),
  key: text,
})

const empty = (value: unknown) => {
  // Checked first, because `typeof` calls an array "object", which the table below lacks.
  if (Array.isArray(value)) return []
  // A number has no entry either and becomes undefined: `nights: 3` turns into undefined, which
  // the required rule answers with "No nights".
  return { string: '', boolean: false }[String(typeof value)]
}
const nothing = Object.fromEntries(Object.entries(booked).map(([name, value]) => [name, empty(value)]))

/**
 * The value is the label in lower case: "Hall" gives `hall`, which is how `booked.rooms` picks it.
 */
const choices = (...labels: string[]) => labels.map((label) => ({ label, value: label.toLowerCase() }))

/** Every field for forms of formik, in one. The platform replies when it is told to. */
export default function FormikForm() {
  const [isLocked, setLocked] = useState(false)
  const [sent, setSent] = useState<string[]>([])
  // Holds the resolver of the latest submit; undefined until there is one, when Reply has nothing
  // to call.
  const [reply, setReply] = useState<() => void>()
  const lock = { disabled: isLocked }
  const send = async (values: object) => {
    setSent((before) => [...before, JSON.stringify(values)])
    // React takes a function given to a setter for an updater, so `resolve` is wrapped in another.
    // Passed bare, it would be called at once, ending the submit and storing undefined. Formik
    // keeps `isSubmitting` true until this promise settles.
    await new Promise<void>((resolve) => setReply(() => resolve))
  }
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Switch label="Locked" value={isLocked} onValueChange={setLocked} />
      <Button variation="plain" onPress={reply}>
        Reply
      </Button>
      <Typography role="status">{sent.join()}</Typography>
      <Formik<object> initialValues={booked} validationSchema={schema} onSubmit={send}>
        {({ resetForm, setValues }) => (
          <>
            <Button variation="plain" onPress={() => void setValues(nothing)}>
              Empty
            </Button>
            <Button variation="plain" onPress={() => resetForm()}>
              Reset
            </Button>
            <View role="group" aria-label="Booking" style={{ gap: 8 }}>
              <FormikTextInputField {...lock} name="guest" label="Guest" submitOnEnter />
              <FormikTextareaField {...lock} name="note" label="Note" />
              <FormikPasswordInputField {...lock} name="password" label="Password" />
              <FormikNumberInputField {...lock} name="nights" label="Nights" />
              <FormikPhoneInputField {...lock} name="phone" label="Phone" />
              <FormikIntlPhoneInputField {...lock} name="abroad" label="Phone abroad" />
              <FormikCurrencyInputField {...lock} name="deposit" label="Deposit" />
              <FormikColorInputField {...lock} name="color" label="Color" />
              <FormikDateInputField {...lock} name="birthday" label="Birthday" />
              <FormikTimeInputField {...lock} name="entry" label="Entry" />
              <FormikDatepickerField {...lock} name="arrival" label="Arrival" />
              <FormikTimePickerField {...lock} name="breakfast" label="Breakfast" />
              <FormikWeekdayPicker {...lock} name="days" label="Cleaning" />
              <FormikCheckbox {...lock} name="terms" label="Terms" />
              <FormikCheckboxGroup {...lock} name="rooms" label="Rooms" items={choices('Hall', 'Attic')} />
              <FormikRadioGroup {...lock} name="bed" label="Bed" items={choices('Single', 'Double')} />
              <FormikSwitch {...lock} name="heating" label="Heating" />
              <FormikSlider {...lock} name="warmth" assistiveText="Warmth" />
              <FormikButtonGroup {...lock} name="meal" label="Meal" options={choices('Tea', 'Coffee')} />
              <FormikStaticTextField {...lock} name="key" label="Key" onPress={({ setValue }) => setValue('Red')} />
              <FormikSubmit {...lock} label="Send" />
            </View>
          </>
        )}
      </Formik>
    </ScrollView>
  )
}
