/*
 * Lays out the legacy list components in wrapping columns, fed with fixed data. The parent holds
 * the refresh flag and hands it to the room list, while that list keeps its own selection, so
 * toggling the flag leaves the chosen room alone.
 */
import {
  LegacyCard,
  LegacyCardFlatList,
  LegacyFlatListFooterLoader,
  LegacyFlatListNV,
  LegacyListItem,
  LegacySelectableFlatList,
  LegacySelectableListItem,
  LegacySelectableListItemLoading,
  Button,
  Typography,
} from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'

/**
 * `code` is the array index: Kitchen is 0 and Bath 1, so 0 is a valid choice and must not be read
 * as none.
 */
const rooms = ['Kitchen', 'Bath', 'A dormitory that is called by more words than fit'].map((label, id) => ({
  id: `room-${id}`,
  code: id,
  label,
}))

/**
 * The values cover text, an element and none at all.
 */
const facts = [
  { id: 1, label: 'Serial number', value: 'HB-2210-77' },
  { id: 2, label: 'Battery', value: <Typography>Full</Typography> },
  { id: 3, label: 'Last service' },
]

const news = [
  { id: 1, title: 'Pool', body: 'Closed until Friday, since the pump is being replaced.', annotation: 'Office' },
  { id: 2, title: 'Parking', body: 'The second floor has new numbers.' },
]

/** One room at a time. */
function Rooms({ isRefreshing }: { isRefreshing: boolean }) {
  // `selectedKey` names `code`, so this number stands for a room's code, not its `id`; 1 is Bath.
  const [code, setCode] = useState(1)
  return (
    <LegacySelectableFlatList
      data={rooms}
      selectedKey="code"
      selected={[code]}
      onSelectItem={setCode}
      isRefreshing={isRefreshing}
      title="Rooms"
      subtitle="Where is the leak?"
      renderItem={(row) => <LegacySelectableListItem {...row} />}
      ListFooterComponent={<LegacySelectableListItemLoading />}
    />
  )
}

export default function LegacyLists() {
  const [isRefreshing, setRefreshing] = useState(false)
  // The first fact, at index 0, gets the large size and the others the small. `id` is taken out of
  // a news item so that it isn't spread on to the card.
  return (
    <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
      <View style={{ width: 360 }}>
        <Rooms isRefreshing={isRefreshing} />
        <Button variation="muted" onPress={() => setRefreshing(!isRefreshing)}>
          Refresh
        </Button>
      </View>
      <View style={{ width: 360 }}>
        <LegacyFlatListNV
          data={facts}
          title="Lock"
          renderItem={({ item, index }) => <LegacyListItem item={item} size={index ? 'small' : 'large'} />}
        />
        <LegacyFlatListFooterLoader totalPages={2} />
        <LegacyFlatListFooterLoader totalPages={2} recordsLoaded />
      </View>
      <View style={{ width: 360 }}>
        <LegacyCardFlatList
          data={news}
          title="News"
          subtitle="Of this week"
          renderItem={({ item: { id, ...card }, style }) => <LegacyCard {...card} style={style} />}
        />
      </View>
    </ScrollView>
  )
}
