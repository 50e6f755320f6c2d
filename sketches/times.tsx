/*
 * Offers typed, picked and weekday fields in one validated form and prints what it hands on as
 * JSON. A button inside the form sets the entry time without touching its field, and a separate
 * text field keeps its time apart from the form.
 */
import {
  Form,
  FormSubmit,
  FormTimeInputField,
  FormTimePickerField,
  FormWeekdayPicker,
  useFormActions,
  yupTime,
} from '@habitra/forms'
import { Button, TimeInputField, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { array, object } from 'yup'

/**
 * A wake time and at least one day are needed; the other two times may stay empty.
 */
const schema = object({
  wake: yupTime().required('Please enter a time'),
  entry: yupTime(),
  heating: yupTime(),
  days: array().min(1, 'Please choose a day'),
})

/** What the form hands on, as text. */
export default function Times() {
  const [sent, setSent] = useState('')
  // Kept outside the form, so it is not among the saved values.
  const [text, setText] = useState('')
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Form validationSchema={schema} onSubmit={(values) => setSent(JSON.stringify(values))}>
        <FormTimeInputField name="wake" label="Wake up" required />
        <FormTimePickerField name="entry" label="Entry until" />
        <FormTimePickerField name="heating" label="Heating from" is24Hour />
        <FormWeekdayPicker name="days" label="Days" required disabledDays={[0]} />
        <Change />
        <FormSubmit label="Save" />
      </Form>
      <TimeInputField label="Time as text" textInputProps={{ value: text, onChangeText: setText }} />
      <Typography role="status">{sent}</Typography>
    </ScrollView>
  )
}

/** Changes a field from outside. */
function Change() {
  // The hook needs the form around it, hence a component of its own.
  const { setValue } = useFormActions()
  return (
    <Button variation="plain" onPress={() => setValue('entry', { hour: 15, minute: 30 })}>
      Half past three
    </Button>
  )
}
