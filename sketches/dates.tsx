/*
 * Puts a typed birthday, a stay and a delivery day into one form that is checked by a schema. A
 * valid submit writes the values as JSON into the status line, and a button inside the form
 * empties the birthday from outside its field.
 */
import {
  Form,
  FormDateInputField,
  FormDatePickerField,
  FormDateRangePickerField,
  FormSubmit,
  useFormActions,
  yupDateObject,
  yupDateRangeObject,
} from '@habitra/forms'
import { Button, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { date, object } from 'yup'

/**
 * Only the birthday is required, so a form with nothing else filled in can be sent. Months count
 * from 0: the limits are December 31 and December 25, 2026.
 */
const schema = object({
  birthday: yupDateObject({ maxDate: new Date(2026, 11, 31) }).required('Please enter your birthday'),
  stay: yupDateRangeObject(),
  delivery: date()
    .nullable()
    .max(new Date(2026, 11, 25), 'Too late for Christmas'),
})

/** What the form hands on, as text. */
export default function Dates() {
  const [sent, setSent] = useState('')
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Form validationSchema={schema} onSubmit={(values) => setSent(JSON.stringify(values))}>
        <FormDateInputField name="birthday" label="Birthday" required submitOnEnter />
        <FormDateRangePickerField name="stay" label="Stay" />
        <FormDatePickerField name="delivery" label="Delivery" />
        <Change />
        <FormSubmit label="Save" />
      </Form>
      <Typography role="status">{sent}</Typography>
    </ScrollView>
  )
}

/** Changes a field from outside. */
function Change() {
  // The actions belong to the surrounding form, which is why this is a component of its own,
  // rendered inside it.
  const { setValue } = useFormActions()
  return (
    <Button variation="plain" onPress={() => setValue('birthday', undefined)}>
      Empty
    </Button>
  )
}
