/*
 * Puts three international phone fields and a plain one into a form and shows the sent values in
 * one line. The schema has a rule for guest alone, and without a guest nothing is sent.
 */
import { Form, FormIntlPhoneInputField, FormPhoneInputField, FormSubmit } from '@habitra/forms'
import { Typography } from '@habitra/native-ui'
import { yupIntlPhone } from '@habitra/utils/schemas'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { object } from 'yup'

const schema = object({ guest: yupIntlPhone().required('Who gets the code?') })

/** The line at the top tells what the form hands on. */
export default function Phones() {
  // Empty until the first sending, when a dash stands in for it. The values are joined in the
  // order of the form's keys, which begins with guest, owner and office as in initialValues.
  const [sent, setSent] = useState('')
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Typography role="status">{sent || '–'}</Typography>
      <Form
        initialValues={{ guest: '', owner: '2015550123', office: '+442079460958' }}
        validationSchema={schema}
        onSubmit={(values) => setSent(Object.values(values).join(', '))}
      >
        <FormIntlPhoneInputField name="guest" label="Guest" required submitOnEnter />
        <FormIntlPhoneInputField name="owner" label="Owner" assistiveText="Gets the next code" />
        <FormIntlPhoneInputField name="office" label="Office" disabled />
        <FormPhoneInputField name="desk" label="Front desk" />
        <FormSubmit label="Send" />
      </Form>
    </ScrollView>
  )
}
