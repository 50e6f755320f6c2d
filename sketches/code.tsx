/*
 * Shows two verification inputs that stand alone, one with an error and one disabled, and a third
 * in a form that validates the code and sends it.
 */
import { Form, FormVerificationInputField } from '@habitra/forms'
import { Typography, VerificationInput } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { object, string } from 'yup'

/**
 * The pattern refuses characters other than digits but accepts a code of any length, even one that
 * is still being typed.
 */
const schema = object({ code: string().matches(/^\d*$/, 'A code has digits only') })

/** The line at the top tells which codes have been sent. */
export default function Codes() {
  const [sent, setSent] = useState<string[]>([])
  const [pin, setPin] = useState('12')
  const send = async ({ code }: { code: string }) => {
    // Keeps the submission pending for 300 milliseconds before the code is listed.
    await new Promise((resolve) => setTimeout(resolve, 300))
    // Adds to the latest list, since the one seen when sending began may be outdated after the
    // wait.
    setSent((before) => [...before, code])
  }
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <Typography role="status">{sent.join(', ') || '–'}</Typography>
      <VerificationInput aria-label="Door code" numFields={4} value={pin} onChange={setPin} error />
      <VerificationInput aria-label="Old code" value="123456" onChange={setPin} disabled required />
      <Form initialValues={{ code: '' }} validationSchema={schema} onSubmit={send}>
        <FormVerificationInputField name="code" required />
      </Form>
    </ScrollView>
  )
}
