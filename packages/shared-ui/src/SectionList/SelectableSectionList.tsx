import { useTheme } from '@habitra/tokens'
import { useState, type ComponentType } from 'react'
import { Platform, View, type SectionListRenderItemInfo } from 'react-native'
import { FlatListItemSeparator } from '../FlatList'
import { Text } from '../Text'
import { SectionList, type SectionListProps } from './SectionList'
import { createSelectableRow, type ListSelection, type SelectableRowProps } from './selection'

interface Titled {
  title?: string
}

export interface SelectableSectionListProps<Item, Section extends Titled>
  extends Omit<SectionListProps<Item, Section>, 'ItemComponent'>, ListSelection<Item> {
  ItemComponent: ComponentType<SectionListRenderItemInfo<Item, Section> & SelectableRowProps<Item>>
}

/** Titled sections whose rows know whether they are chosen. It draws the headers itself. */
export function SelectableSectionList<Item, Section extends Titled>({
  ItemComponent,
  HeaderComponent: _header,
  LoadingHeaderComponent: _loadingHeader,
  itemSeparators: _separators,
  selectedItems,
  deselectedItems,
  selectAll,
  selectedKey,
  onSelectItem,
  style,
  ...props
}: SelectableSectionListProps<Item, Section>) {
  const [{ RowsContext, SelectableRow }] = useState(createSelectableRow<Item, SectionListRenderItemInfo<Item, Section>>)
  return (
    <RowsContext value={{ ItemComponent, selectedItems, deselectedItems, selectAll, selectedKey, onSelectItem }}>
      <SectionList
        HeaderComponent={Header}
        LoadingHeaderComponent={Header}
        // Between rows only, not between sections.
        itemSeparators={false}
        ItemSeparatorComponent={FlatListItemSeparator}
        stickySectionHeadersEnabled={Platform.OS === 'ios'}
        ListHeaderComponent={null}
        ListFooterComponent={null}
        {...props}
        ItemComponent={SelectableRow}
        style={[{ flex: 1 }, style]}
      />
    </RowsContext>
  )
}

function Header({ section }: { section?: Titled }) {
  const { colors, spacing } = useTheme()
  return (
    <View style={{ borderBottomWidth: 1, borderColor: colors.borderLow }}>
      {section?.title && (
        <Text type="title2" style={{ padding: spacing.md }}>
          {section.title}
        </Text>
      )}
    </View>
  )
}
