/*
 * Searches 24 made-up rooms in a dialog. The hook calls searchRooms for its pages and supplies the
 * state, refs and handlers that tie the button, input and list together. Pressing a row puts its
 * label into the status line outside the dialog.
 */
import {
  OmniSearchButton,
  OmniSearchContainer,
  OmniSearchContent,
  OmniSearchFlatList,
  OmniSearchInput,
  OmniSearchLoadingListItem,
  Typography,
  useOmnisearchFlatList,
} from '@habitra/native-ui'
import { wait } from '@habitra/utils'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { useState } from 'react'
import { View } from 'react-native'

/** What the platform knows; it hands out ten at a time. */
const rooms = Array.from({ length: 24 }, (_, index) => ({
  id: index,
  label: `${['Kitchen', 'Hall', 'Bath'][index % 3]} ${index + 1}`,
  value: `Floor ${1 + Math.floor(index / 6)}`,
  detail: index % 4 === 0 ? 'Locked' : undefined,
}))

/**
 * Pages count from 1: page 3 of all 24 rooms slices from 20 to 30 and holds the last four. Case
 * doesn't matter, and an empty query is part of any label, so it finds all rooms.
 */
async function searchRooms({ pageParam, searchQuery }: { pageParam: number; searchQuery: string }) {
  await wait(200)
  const found = rooms.filter(({ label }) => label.toLowerCase().includes(searchQuery.toLowerCase()))
  // Eight halls make one page; no match makes zero pages and an empty list.
  return {
    records: found.slice((pageParam - 1) * 10, pageParam * 10),
    total_pages: Math.ceil(found.length / 10),
    total_records: found.length,
  }
}

function Rooms() {
  const [chosen, setChosen] = useState('')
  // The list gets flatListQuery spread first and its data after that, so the rows with an onPress
  // win over the plain ones.
  const { flatListQuery, searchInputRef, contentRef, ...search } = useOmnisearchFlatList(['rooms'], searchRooms)
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <OmniSearchButton onOpen={search.onOpen} />
      <Typography role="status">{chosen}</Typography>
      <OmniSearchContainer visible={search.visible} onClose={search.onClose}>
        <OmniSearchInput
          ref={searchInputRef}
          value={search.searchQuery}
          onChangeSearch={search.onSearch}
          onKeyPress={search.onInputKeyDown}
          onClose={search.onClose}
          isFetching={flatListQuery.isLoading}
        />
        <OmniSearchContent ref={contentRef}>
          <OmniSearchFlatList
            {...flatListQuery}
            data={flatListQuery.data.map((room) => ({ ...room, onPress: () => setChosen(String(room.label)) }))}
            focusedIndex={search.focusedIndex}
            onKeyDown={search.onItemKeyDown}
            onClose={search.onClose}
            LoadingItemComponent={OmniSearchLoadingListItem}
            ListEmptyComponent={<Typography style={{ padding: 16 }}>No rooms</Typography>}
          />
        </OmniSearchContent>
      </OmniSearchContainer>
    </View>
  )
}

/**
 * Made once outside the component, so rendering again keeps the cache.
 */
const client = new QueryClient()

/**
 * Rooms is a component of its own so that its hook runs below the provider, where it finds the
 * client.
 */
export default function OmniSearch() {
  return (
    <QueryClientProvider client={client}>
      <Rooms />
    </QueryClientProvider>
  )
}
