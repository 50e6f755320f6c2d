/*
 * Shows a form checked by a schema, and below it selectors that keep their values in this
 * component's state. The form collects its values by field name and passes them on only when
 * submitted, by Send or by the switch. The status line joins the last request sent with the
 * present urgency and arrival, so both ways of holding a value can be followed there.
 */
import { Form, FormSubmit, useFormActions } from '@habitra/forms'
import { ListItemContainer, ListItemValue, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { date, object, string } from 'yup'
import {
  DateSelectorField,
  FormCounterTextareaField,
  FormDatePickerField,
  FormListItemSwitch,
  FormTimePickerField,
  FormWeekdayPickerField,
  ListItemRadio,
  SplitButtonGroup,
} from '../src/components/FormFields'
import { FormSelectField } from '../src/components/SelectField'
import { WarningCard } from '../src/screens/ServiceRequests/screens/WarningCard'

/**
 * The keys have to match the names of the fields. The limit for the note is the same 20 that its
 * field counts down from; change both together, or counter and message disagree.
 */
const schema = object({
  category: string().required('What is it about?'),
  day: date().required('When may we come?'),
  note: string().max(20, 'Make it shorter'),
})

/**
 * The value is the label in small letters: "Plumbing" is sent as "plumbing".
 */
const categories = ['Appliances', 'Doors and windows', 'Heating', 'Lights', 'Pests', 'Plumbing', 'Walls', 'Yard'].map(
  (label) => ({ label, value: label.toLowerCase() }),
)

/**
 * Three controls share these. In the list the value is also the key and is compared with ===, so
 * values have to stay unique numbers.
 */
const urgencies = [
  { label: 'Today', value: 1 },
  { label: 'This week', value: 7 },
  { label: 'Any time', value: 30 },
]

/** A request for service, and fields that belong to no form. */
export default function FormFields() {
  const [sent, setSent] = useState('')
  // Undefined until something is chosen, which leaves the options unselected and the status line
  // blank at that place.
  const [urgency, setUrgency] = useState<number>()
  const [arrival, setArrival] = useState<string>()
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
      <Typography role="status">{`${sent} ${urgency ?? ''} ${arrival ?? ''}`}</Typography>
      <Form
        validationSchema={schema}
        initialValues={{ access: false }}
        onSubmit={(values) => setSent(JSON.stringify(values))}
      >
        <FormSelectField name="category" label="Category" required options={categories} />
        <FormDatePickerField name="day" label="Day" valueAsDate={false} format="yyyy-mm-dd" />
        <FormTimePickerField name="time" label="Time" />
        <FormWeekdayPickerField name="weekdays" label="Weekdays" required />
        <FormCounterTextareaField name="note" label="Note" maxLength={20} />
        <Access />
        <FormSubmit label="Send" />
      </Form>
      <SplitButtonGroup label="Urgency" size="small" options={urgencies} value={urgency} onChangeValue={setUrgency} />
      <SplitButtonGroup label="Locked" size="small" disabled options={urgencies} value={7} onChangeValue={setUrgency} />
      <View role="radiogroup" aria-label="Urgency in a list">
        {urgencies.map(({ label, value }) => (
          <ListItemContainer
            key={value}
            rightDetail={
              <ListItemRadio aria-label={label} selected={value === urgency} onSelected={() => setUrgency(value)} />
            }
          >
            <ListItemValue>{label}</ListItemValue>
          </ListItemContainer>
        ))}
      </View>
      <DateSelectorField label="Arrival" valueAsDate={false} value={arrival} onChangeDate={setArrival} />
      <WarningCard>Water that runs is urgent: call the front desk.</WarningCard>
    </ScrollView>
  )
}

/** Is sent as soon as it is switched. */
function Access() {
  // Takes the submit of the form around it, so this component has to be rendered inside the Form.
  const { submit } = useFormActions()
  return (
    <ListItemContainer
      rightDetail={<FormListItemSwitch name="access" label="Enter without me" onSubmit={() => void submit()} />}
    >
      <ListItemValue>Enter without me</ListItemValue>
    </ListItemContainer>
  )
}
