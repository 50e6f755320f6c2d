/*
 * Shows a bare colour picker with a state of its own and, below it, a form with a required, a
 * plain and a disabled colour field. The picker works with hue, saturation and brightness, the
 * form with hex strings, and what is submitted appears as JSON.
 */
import { Form, FormColorPickerField, FormSubmit, useResetForm } from '@habitra/forms'
import { Button, ColorPicker, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { object, string } from 'yup'

/**
 * Only the wall is checked, and it starts without a value, so saving needs a choice first.
 */
const schema = object({ wall: string().required('Please choose a color') })

export default function Colors() {
  // Kept as the picker reports it and rounded only for the status line.
  const [color, setColor] = useState({ h: 200, s: 60, v: 80 })
  const [sent, setSent] = useState('')
  return (
    <ScrollView contentContainerStyle={{ padding: 24, gap: 16 }}>
      <ColorPicker value={color} onValueChange={setColor} />
      <Typography role="status">{[color.h, color.s, color.v].map(Math.round).join(' ')}</Typography>
      <Form
        initialValues={{ lamp: '#fc0', door: '#336699' }}
        validationSchema={schema}
        onSubmit={(values) => setSent(JSON.stringify(values))}
      >
        <FormColorPickerField name="wall" label="Wall" required />
        <FormColorPickerField name="lamp" label="Lamp" />
        <FormColorPickerField name="door" label="Door" disabled />
        <Reset />
        <FormSubmit label="Save" />
      </Form>
      <Typography>{sent}</Typography>
    </ScrollView>
  )
}

/**
 * Stands inside the form as a component of its own, so that the hook can reach that form.
 */
function Reset() {
  const reset = useResetForm()
  return (
    <Button variation="plain" onPress={() => reset()}>
      Reset
    </Button>
  )
}
