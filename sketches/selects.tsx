/*
 * Sets up a form with single, multiple, remote and unfiltered selects, plus a locked one outside
 * the form. The form holds plain values, not labels: texts for cities, numbers for rooms and
 * floors, an id for the host. The host is searched page by page in a generated list behind a short
 * delay, and the submitted values land as JSON in the status.
 */
import {
  Form,
  FormMultiSelectField,
  FormSelectField,
  FormSubmit,
  SelectField,
  useFieldValue,
  useFormSelectQuery,
  useResetForm,
} from '@habitra/forms'
import { Button, Typography } from '@habitra/native-ui'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { array, object, string } from 'yup'

/**
 * The value is the label in lower case, so "New York" is stored as "new york".
 */
const cities = ['Austin', 'Boston', 'Chicago', 'Denver', 'New York', 'San Antonio', 'San Diego', 'Seattle'].map(
  (label) => ({ label, value: label.toLowerCase() }),
)
const floors = ['Ground', 'First', 'Attic'].map((label, value) => ({ label, value }))
const rooms = [
  ...['Kitchen', 'Hall', 'Living room', 'Main bedroom', 'Guest bedroom', 'Bathroom', 'Laundry'],
  'Storage room on the ground floor, behind the bicycles',
].map((label, value) => ({ label, value }))

/** What the platform knows; it hands out twenty at a time. */
const residents = Array.from({ length: 60 }, (_, index) => {
  // The six names repeat: index 58 gives 58 % 6 = 4, Emil, so the id r58 belongs to Emil 59.
  const name = ['Ada', 'Ben', 'Cleo', 'Dina', 'Emil', 'Óscar'][index % 6]
  return { id: `r${index}`, name: `${name} ${index + 1}` }
})

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

/**
 * The search text is part of the key, so React Query caches each search separately.
 */
const getQueryKey = (search: string) => ['residents', search] as const

async function searchResidents({
  queryKey: [, search],
  pageParam = 1,
}: {
  queryKey: ReturnType<typeof getQueryKey>
  pageParam?: number
}) {
  await wait(200)
  // Ignores case and matches anywhere in the name. Sixty matches make three pages, the third being
  // indexes 40 to 59; no match makes zero pages.
  const found = residents.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()))
  return {
    records: found.slice((pageParam - 1) * 20, pageParam * 20),
    total_pages: Math.ceil(found.length / 20),
    total_records: found.length,
  }
}

function Host() {
  const id = useFieldValue<string>('host')
  const query = useFormSelectQuery(getQueryKey, searchResidents, undefined, {
    inputDebounceInterval: 100,
    getInitialQueryKey: () => ['resident', id],
    // The form knows just the id, so the record behind it is looked up to give the field a name to
    // show.
    getInitialValue: async () => {
      await wait(200)
      return residents.find((resident) => resident.id === id) ?? { id: '', name: '' }
    },
  })
  return (
    <FormSelectField
      name="host"
      label="Host"
      {...query}
      getOptionLabel={({ name }) => name}
      getOptionValue={({ id: value }) => value}
    />
  )
}

/**
 * The hook needs the surrounding form, hence a component of its own rendered inside it.
 */
const Reset = () => <Button onPress={useResetForm()}>Reset</Button>

const client = new QueryClient()
const schema = object({ city: string().required('Choose a city'), rooms: array().min(1, 'Choose a room') })

export default function Selects() {
  const [sent, setSent] = useState('')
  return (
    <QueryClientProvider client={client}>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
        <Form
          initialValues={{ city: 'new york', rooms: [0, 2], host: 'r58', floor: 0 }}
          validationSchema={schema}
          onSubmit={async (values) => {
            // Keeps the form in its sending state long enough for the disabled fields to be
            // observed.
            await wait(600)
            setSent(JSON.stringify(values))
          }}
        >
          <FormSelectField name="city" label="City" required options={cities} />
          <FormMultiSelectField name="rooms" label="Rooms" options={rooms} />
          <Host />
          <FormSelectField name="floor" label="Floor" options={floors} filtering={false} />
          <View style={{ flexDirection: 'row', gap: 16 }}>
            <FormSubmit label="Send" />
            <Reset />
          </View>
        </Form>
        <SelectField name="locked" label="Locked" disabled options={cities} value={cities[0]} onChange={() => {}} />
        <Typography role="status">{sent}</Typography>
      </ScrollView>
    </QueryClientProvider>
  )
}
