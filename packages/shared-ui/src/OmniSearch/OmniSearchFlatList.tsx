import { createContext, useContext } from 'react'
import { View } from 'react-native'
import { FlatList, type FlatListProps } from '../FlatList'
import { OmniSearchListItem } from './OmniSearchListItem'
import type { OmniSearchResult } from './types'
import type { OmniSearchKeyEvent } from './useOmnisearchFlatList'

interface Rows {
  focusedIndex: number
  onKeyDown: (event: OmniSearchKeyEvent) => void
  onClose: () => void
  /** Of a result's second text. */
  numberOfLines?: number
}

interface OmniSearchFlatListProps extends Rows, Omit<FlatListProps<OmniSearchResult>, 'ItemComponent' | keyof Rows> {
  ItemComponent?: FlatListProps<OmniSearchResult>['ItemComponent']
}

/** A row made anew for each change would lose the keyboard's focus: it reads here what changes. */
const RowsContext = createContext<Rows>({ focusedIndex: -1, onKeyDown: () => undefined, onClose: () => undefined })

export function OmniSearchFlatList({
  focusedIndex,
  onKeyDown,
  onClose,
  numberOfLines,
  ...props
}: OmniSearchFlatListProps) {
  return (
    <RowsContext value={{ focusedIndex, onKeyDown, onClose, numberOfLines }}>
      <FlatList
        role={props.data?.length ? 'menu' : undefined}
        ItemComponent={ResultRow}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={null}
        ListFooterComponentStyle={{ borderTopWidth: 0 }}
        contentContainerStyle={{ paddingVertical: 12 }}
        keyboardShouldPersistTaps="handled"
        // The arrow keys lead to the last row, which is not yet the end.
        onEndReachedThreshold={0.5}
        {...props}
      />
    </RowsContext>
  )
}

const Gap = () => <View style={{ height: 12 }} />

function ResultRow({ item, index }: { item: OmniSearchResult; index: number }) {
  const { focusedIndex, onKeyDown, onClose, numberOfLines } = useContext(RowsContext)
  const { label, value, detail, to, onPress } = item
  return (
    <OmniSearchListItem
      {...{ label, value, to, numberOfLines, onKeyDown }}
      rightDetail={detail}
      focused={index === focusedIndex}
      onPress={() => {
        onClose()
        onPress?.()
      }}
    />
  )
}
