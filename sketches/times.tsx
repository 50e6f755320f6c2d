import { Form, FormSubmit, FormTimeInputField, FormTimePickerField, useFormActions, yupTime } from '@habitra/forms'
import { Button, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { object } from 'yup'

const schema = object({ wake: yupTime().required('Please enter a time'), entry: yupTime(), heating: yupTime() })

/** What the form hands on, as text. */
export default function Times() {
  const [sent, setSent] = useState('')
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Form validationSchema={schema} onSubmit={(values) => setSent(JSON.stringify(values))}>
        <FormTimeInputField name="wake" label="Wake up" required />
        <FormTimePickerField name="entry" label="Entry until" />
        <FormTimePickerField name="heating" label="Heating from" is24Hour />
        <Change />
        <FormSubmit label="Save" />
      </Form>
      <Typography role="status">{sent}</Typography>
    </ScrollView>
  )
}

/** Changes a field from outside. */
function Change() {
  const { setValue } = useFormActions()
  return (
    <Button variation="plain" onPress={() => setValue('entry', { hour: 15, minute: 30 })}>
      Half past three
    </Button>
  )
}
