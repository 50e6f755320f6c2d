/*
 * Sets up a filter bar over made-up residents, buildings and floors, with filters of each type
 * used here from text to custom. The definitions are fixed; the state holds only ids and values,
 * and the bar reads and writes it through the provider. Options come either at once from an array
 * or after a delay from async functions, which run under the query client.
 */
import { Calendar, Home, Leaf, Person, Search, Users, WheelChair } from '@habitra/icons'
import {
  Button,
  FilterControlListItem,
  Filters,
  FiltersProvider,
  paginatedToOptions,
  Typography,
  useFilterState,
  type FilterDef,
} from '@habitra/native-ui'
import { wait } from '@habitra/utils'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { ScrollView } from 'react-native'

/** What the platform knows; it hands out twenty at a time. */
const residents = Array.from({ length: 50 }, (_, index) => {
  // The number in the name is one more than the id: id 0 is Ada 1, id 49 is Emil 50.
  const name = ['Ada', 'Ben', 'Cleo', 'Dina', 'Emil'][index % 5]
  return { id: index, name: `${name} ${index + 1}` }
})

async function searchResidents({ page, searchValue }: { page: number; searchValue: string }) {
  // Long enough for the loading state to be seen.
  await wait(200)
  if (searchValue === 'offline') throw new Error('Offline')
  const found = residents.filter(({ name }) => name.toLowerCase().includes(searchValue.toLowerCase()))
  // Pages count from 1. Page 3 of all fifty asks for 40 to 60 and gets the last ten, as slice
  // stops at the end.
  const records = found.slice((page - 1) * 20, page * 20)
  return paginatedToOptions(
    { records, total_pages: Math.ceil(found.length / 20), total_records: found.length },
    ({ name }) => name,
    ({ id }) => id,
  )
}

async function getBuildings() {
  await wait(200)
  // The position becomes the value, so Mill is 0 and Harbour 1.
  return ['Mill', 'Harbour'].map((label, value) => ({ label, value }))
}

const floors = ['Ground', 'First', 'Second', 'Attic'].map((label, value) => ({ label, value }))

/**
 * The id ties an entry in the state to its definition, so it has to be unique. Persistent filters
 * stand in the bar without having been added.
 */
const filters: FilterDef[] = [
  { id: 'unit', type: 'text', label: 'Unit', icon: Search, persistent: true, inputProps: { placeholder: 'Unit' } },
  { id: 'step-free', type: 'boolean', label: 'Step-free', icon: WheelChair, persistent: true },
  { id: 'building', type: 'select', label: 'Building', persistent: true, getItems: getBuildings },
  { id: 'street', type: 'text', label: 'Street', icon: Home },
  { id: 'rooms', type: 'number', label: 'Rooms' },
  { id: 'pets', type: 'boolean', label: 'Pets', icon: Leaf },
  { id: 'free', type: 'date', label: 'Free from', icon: Calendar },
  { id: 'visit', type: 'date-range', label: 'Visit', icon: Calendar, dateFormat: 'd MMM' },
  {
    id: 'floor',
    type: 'select',
    label: 'Floor',
    getItems: () => floors,
    getItemProps: ({ label }) => ({ disabled: label === 'Attic' }),
  },
  {
    id: 'residents',
    type: 'select',
    label: 'Residents',
    icon: Users,
    multiple: true,
    searchable: true,
    getItems: searchResidents,
    // These two are Ben 2 and Cleo 3. They sit side by side near the top, so the arrow keys have
    // to pass over a gap.
    getItemProps: ({ value }) => ({ disabled: value === 1 || value === 2, iconLeft: Person }),
  },
  {
    id: 'order',
    type: 'custom',
    label: 'Order',
    // A custom control does its own work: it stores the value and then closes the menu.
    renderControl: ({ filter, setFilterValue, onClose }) => (
      <FilterControlListItem
        selected={filter?.value === 'newest'}
        onPress={() => {
          setFilterValue('newest')
          onClose()
        }}
      >
        Newest first
      </FilterControlListItem>
    ),
    renderActiveFilterView: () => <Typography>Newest first</Typography>,
  },
]

/**
 * A failed search shows its error right away instead of after repeated tries. Living outside the
 * component, the client keeps its cache when the component renders again.
 */
const client = new QueryClient({ defaultOptions: { queries: { retry: false } } })

export default function Apartments() {
  // Starts empty. The button below replaces the whole state, whatever was set before; its slice
  // from 3 to 7 gives Dina 4, Emil 5, Ada 6 and Ben 7.
  const [state, setState] = useFilterState([])
  return (
    <QueryClientProvider client={client}>
      <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
        <FiltersProvider filters={filters} state={state} setState={setState}>
          <Filters />
        </FiltersProvider>
        <Typography role="status">{JSON.stringify(state)}</Typography>
        <Button
          onPress={() =>
            setState([
              { id: 'street', value: 'Harbour Road' },
              { id: 'pets', value: true },
              { id: 'residents', value: residents.slice(3, 7).map(({ id, name }) => ({ label: name, value: id })) },
            ])
          }
        >
          As last time
        </Button>
      </ScrollView>
    </QueryClientProvider>
  )
}
