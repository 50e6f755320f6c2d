import { useTheme } from '@habitra/tokens'
import type { ComponentType, Ref } from 'react'
import {
  SectionList as ToolkitSectionList,
  type SectionListData,
  type SectionListProps as ToolkitSectionListProps,
  type SectionListRenderItemInfo,
} from 'react-native'
import { FlatListItemSeparator, useKeyExtractor, useScrollIndicatorInsets, type PagedListProps } from '../FlatList'
import { ListFailure } from '../FlatList/ListFailure'
import { ListFoot } from '../FlatList/ListFoot'
import { ListTopLine } from '../FlatList/ListTopLine'
import { useDrawnEnd } from '../FlatList/useDrawnEnd'
import { Placeholder } from '../FlatList/useEntries'
import { RecordBoundary } from '../RecordBoundary'

type Paging =
  | 'LoadingItemComponent'
  | 'isLoading'
  | 'error'
  | 'numLoadingItems'
  | 'hasNextPage'
  | 'totalRecords'
  | 'totalRecordsLoaded'
  | 'totalPages'
  | 'onEndReached'
  | 'refreshing'
  | 'onRefresh'

export interface SectionListProps<Item, Section>
  extends
    Pick<PagedListProps<Item>, Paging>,
    Omit<ToolkitSectionListProps<Item, Section>, Paging | 'sections' | 'renderItem' | 'renderSectionHeader'> {
  ref?: Ref<ToolkitSectionList<Item, Section>>
  data?: readonly SectionListData<Item, Section>[]
  ItemComponent: ComponentType<SectionListRenderItemInfo<Item, Section>>
  HeaderComponent?: ComponentType<{ section: SectionListData<Item, Section> }>
  /** Above the placeholders. */
  LoadingHeaderComponent?: ComponentType
  /** Lines wherever no separator is given. */
  itemSeparators?: boolean
}

/** Records in sections with lines between them, read page by page. */
export function SectionList<Item, Section>({
  data = [],
  ItemComponent,
  HeaderComponent,
  LoadingItemComponent,
  LoadingHeaderComponent,
  isLoading = false,
  error,
  numLoadingItems = 8,
  totalRecords,
  totalRecordsLoaded,
  totalPages,
  hasNextPage,
  onEndReached,
  refreshing = false,
  itemSeparators = true,
  ItemSeparatorComponent,
  SectionSeparatorComponent,
  ListHeaderComponent = ListTopLine,
  ListEmptyComponent,
  ...props
}: SectionListProps<Item, Section>) {
  const { colors } = useTheme()
  const hasMore = hasNextPage ?? totalRecordsLoaded !== totalRecords
  const rows = data.reduce((sum, section) => sum + section.data.length, 0)
  const { isEndDrawn, endSign } = useDrawnEnd(rows)
  const foot = { isEndDrawn, isLoading, error, hasNextPage: hasMore, totalRecords, totalPages, onEndReached }

  const drawPlaceholders = () => (
    <>
      {LoadingHeaderComponent && <LoadingHeaderComponent />}
      {LoadingItemComponent &&
        Array.from({ length: numLoadingItems }, (_, index) => (
          <Placeholder key={index} Component={LoadingItemComponent} index={index} />
        ))}
    </>
  )
  const drawEmpty = () => {
    if (!isLoading) return ListEmptyComponent
    return error ? <ListFailure error={error} onRetry={props.onRefresh} /> : drawPlaceholders()
  }
  return (
    <ToolkitSectionList
      sections={isLoading ? [] : data}
      keyExtractor={useKeyExtractor()}
      renderItem={(info) => (
        <>
          <RecordBoundary record={info.item}>
            <ItemComponent {...info} />
          </RecordBoundary>
          {info.section === data.at(-1) && info.index === info.section.data.length - 1 && endSign}
        </>
      )}
      renderSectionHeader={HeaderComponent && (({ section }) => <HeaderComponent section={section} />)}
      stickySectionHeadersEnabled
      scrollIndicatorInsets={useScrollIndicatorInsets()}
      refreshing={refreshing}
      // The foot offers to try a failed page again; scrolling to that button would take it away.
      onEndReached={error ? undefined : onEndReached}
      ItemSeparatorComponent={ItemSeparatorComponent ?? (itemSeparators ? FlatListItemSeparator : undefined)}
      SectionSeparatorComponent={SectionSeparatorComponent ?? (itemSeparators ? SectionLine : undefined)}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={drawEmpty()}
      ListFooterComponent={<ListFoot {...foot} style={{ borderTopWidth: 1, borderColor: colors.borderLow }} />}
      {...props}
    />
  )
}

interface SectionLineProps {
  trailingItem?: unknown
  trailingSection?: unknown
}

/** Above and below the rows of a section. Below the last of all the foot has its own line. */
const SectionLine = ({ trailingItem, trailingSection }: SectionLineProps) =>
  trailingItem || trailingSection ? <FlatListItemSeparator /> : null
