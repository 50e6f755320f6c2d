/*
 * Shows radio groups as plain buttons, in a row and as cards, open and disabled. The first belongs
 * to a form, and its room appears in the status line once it is sent. The groups that keep their
 * value in the component's state show a change there at once.
 */
import { Form, FormRadioGroup, FormSubmit } from '@habitra/forms'
import { RadioGroup, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { object, string } from 'yup'

const rooms = [
  { label: 'Kitchen', value: 'kitchen' },
  { label: 'Living room with the balcony', value: 'living' },
  { label: 'Attic', value: 'attic' },
]
/**
 * AM is 0, a real choice that must not be mistaken for none.
 */
const halves = [
  { label: 'AM', value: 0 },
  { label: 'PM', value: 12 },
]
/**
 * The last length is disabled by itself, while the rest of its group stays open.
 */
const lengths = [
  { label: 'One hour', description: 'For a quick wash', subLabel: '$4', subDescription: 'per load', value: 1 },
  { label: 'Two hours', description: 'For everything that the children wore', subLabel: '$7', value: 2 },
  { label: 'The whole day', description: 'Nobody has the key', subLabel: '$30', value: 24, disabled: true },
]

/**
 * This message becomes the group's description when the form is sent without a room.
 */
const schema = object({ room: string().required('Choose a room') })

export default function Radios() {
  // Undefined until something is chosen. JSON writes that as null in an array, which tells it
  // apart from the 0 of AM.
  const [half, setHalf] = useState<number>()
  const [length, setLength] = useState(2)
  // Separate from the form's own room field. The group 'Closed' shows attic whatever this holds.
  const [room, setRoom] = useState('living')
  const [sent, setSent] = useState<unknown>()
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <Typography role="status">{JSON.stringify([half, length, room, sent])}</Typography>
      <Form initialValues={{}} validationSchema={schema} onSubmit={setSent}>
        <FormRadioGroup name="room" label="Where it is" items={rooms} required />
        <FormSubmit />
      </Form>
      <RadioGroup
        label="Half of the day"
        radioType="horizontalCard"
        radioWidth={100}
        items={halves}
        value={half}
        onChange={setHalf}
        required
      />
      <RadioGroup
        label="How long"
        assistiveText="The machine stops by itself."
        radioType="verticalCard"
        items={lengths}
        value={length}
        onChange={setLength}
      />
      <RadioGroup label="Side by side" inline items={rooms} value={room} onChange={setRoom} error="Not there" />
      <RadioGroup label="Closed" disabled required items={rooms} value="attic" onChange={setRoom} />
      <RadioGroup label="Closed cards" disabled radioType="horizontalCard" items={halves} value={0} />
      <RadioGroup label="Closed large cards" disabled items={lengths} value={1} />
    </ScrollView>
  )
}
