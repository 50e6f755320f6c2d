/*
 * Shows the same four guests in a flat list and two sectioned ones, beside a list that stays
 * loading. The flat list and the first sectioned one take their selection from the same hook
 * result, so a guest chosen in one is chosen in the other.
 */
import { useSelectedItems } from '@habitra/hooks'
import {
  ListItemCheckbox,
  ListItemContainer,
  ListItemHeader,
  ListItemLoadingContainer,
  ListItemLoadingValue,
  ListItemValue,
  SectionList,
  SelectableFlatList,
  SelectableSectionList,
  type SelectableRowProps,
} from '@habitra/native-ui'
import { ScrollView, View } from 'react-native'

interface Guest {
  id: number
  name: string
}

/**
 * Ids are the array index, 0 to 3.
 */
const guests: Guest[] = ['Ana Abad', 'Bruno Bosch', 'Clara Cruz', 'Óscar Ruiz'].map((name, id) => ({ id, name }))
/**
 * `slice` keeps the same guest objects in the same order, so flat and sectioned rows refer to one
 * and the same guest.
 */
const sections = [
  { title: 'Family', data: guests.slice(0, 2) },
  { title: 'Friends', data: guests.slice(2) },
]

const GuestRow = ({ item }: { item: Guest }) => (
  <ListItemContainer>
    <ListItemValue>{item.name}</ListItemValue>
  </ListItemContainer>
)

/**
 * The name stands beside the checkbox, not in it, so the checkbox needs the `aria-label`.
 * `onPress` is optional; without it a press does nothing.
 */
const SelectableRow = ({ item, selected, onPress }: { item: Guest } & SelectableRowProps<Guest>) => (
  <ListItemContainer
    rightDetail={<ListItemCheckbox aria-label={item.name} checked={selected} onChangeChecked={() => onPress?.(item)} />}
  >
    <ListItemValue>{item.name}</ListItemValue>
  </ListItemContainer>
)

const LoadingRow = () => (
  <ListItemLoadingContainer>
    <ListItemLoadingValue />
  </ListItemLoadingContainer>
)

const Title = ({ section }: { section: { title: string } }) => (
  <ListItemContainer>
    <ListItemHeader>{section.title}</ListItemHeader>
  </ListItemContainer>
)

export default function Lists() {
  const { selectedItems, onSelectItem } = useSelectedItems<Guest>({})
  const selected = { selectedItems, onSelectItem }
  // The record counts match the length of `guests`; change them together.
  const paging = { totalRecords: 4, totalRecordsLoaded: 4, totalPages: 2 }
  return (
    <ScrollView horizontal contentContainerStyle={{ gap: 16 }}>
      <View testID="flat" style={{ width: 320 }}>
        <SelectableFlatList data={guests} ItemComponent={SelectableRow} {...selected} {...paging} />
      </View>
      <View testID="sections" style={{ width: 320 }}>
        <SelectableSectionList data={sections} ItemComponent={SelectableRow} {...selected} />
      </View>
      <View style={{ width: 320 }}>
        <SectionList data={sections} ItemComponent={GuestRow} HeaderComponent={Title} {...paging} />
      </View>
      <View style={{ width: 320 }}>
        <SectionList ItemComponent={GuestRow} LoadingItemComponent={LoadingRow} isLoading numLoadingItems={4} />
      </View>
    </ScrollView>
  )
}
