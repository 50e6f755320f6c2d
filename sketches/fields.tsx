/*
 * Gathers form fields, two fields outside the form, a row that can be swiped and an area that
 * folds. The form keeps its own values and hands them over on submit, while date and note live in
 * this component's state. Submits and presses report through one function to the status line.
 */
import { Form, FormNumberInputField, FormStaticTextField, FormSubmit, FormTextInputField } from '@habitra/forms'
import {
  Collapsible,
  DateInputField,
  IconButton,
  ListItemTouchableContainer,
  ListItemValue,
  TextInputField,
  Typography,
} from '@habitra/native-ui'
import { Clock } from '@habitra/icons'
import { useState } from 'react'
import { ScrollView } from 'react-native'

/** What a resident does to fields with mouse and keyboard; the line at the top tells what has come of it. */
export default function Fields() {
  const [done, setDone] = useState<string[]>([])
  // Builds on the list as it is at that moment, so two messages in quick succession are both kept,
  // in order.
  const tell = (what: string) => setDone((before) => [...before, what])
  const [date, setDate] = useState('')
  // Starts with text, so that there is something to clear.
  const [note, setNote] = useState('Ring twice')
  // In the message, nights that are null or undefined read "no", while a 0 would stay 0. With a
  // minimum of 10, a typed 5 gives "Ada stays no nights".
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
      <Typography role="status">{done.join('; ')}</Typography>
      <Form
        initialValues={{ guest: 'Ada', nights: 30, room: 'Hall', car: 'AB 12' }}
        onSubmit={({ guest, nights }) => tell(`${guest} stays ${nights ?? 'no'} nights`)}
      >
        <FormTextInputField name="guest" label="Guest" submitOnEnter />
        <FormNumberInputField name="nights" label="Nights" minValue={10} submitOnEnter />
        <FormTextInputField name="car" label="Car" transformValue={(text) => text.toUpperCase()} />
        <FormStaticTextField
          name="room"
          label="Room"
          EndAdornment={Clock}
          onPress={({ setValue }) => setValue('Attic')}
        />
        <FormSubmit label="Book" />
      </Form>
      <DateInputField label="Date" textInputProps={{ value: date, onChangeText: setDate }} />
      <TextInputField label="Note" textInputProps={{ value: note, onChangeText: setNote }} />
      <ListItemTouchableContainer
        onPress={() => tell('row pressed')}
        swipeRightActions={() => [{ content: <Typography>Delete</Typography>, onPress: () => tell('deleted') }]}
      >
        <ListItemValue>Swipe me</ListItemValue>
      </ListItemTouchableContainer>
      <Collapsible maxHeight={60}>
        <Typography style={{ height: 120 }}>A long story</Typography>
        <IconButton icon={Clock} aria-label="The end" onPress={() => tell('read to the end')} />
      </Collapsible>
    </ScrollView>
  )
}
