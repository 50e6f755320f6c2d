import type { FlatListQueryResult } from '@habitra/hooks'
import {
  ListEmptyComponent,
  ListItemContainer,
  ListItemLoadingValue,
  ListItemValue,
  SectionList,
  useTheme,
} from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useFormatDate } from '../../hooks/language'
import { useToday } from '../../hooks/useToday'
import { useIsConnected } from '../../utils/connectivity'
import { LoadingActivityItem } from '../LoadingActivityItem'
import { RetryScreen } from '../MessageScreen'
import { useStackHeaderScrollHandler } from '../NavigationHeader'
import { useBottomTabInsets } from '../TabBar'
import { groupByDay } from './groupByDay'

interface DayListProps<Entry> extends Pick<
  FlatListQueryResult<Entry>,
  | 'data'
  | 'isLoading'
  | 'error'
  | 'hasNextPage'
  | 'totalPages'
  | 'totalRecords'
  | 'onEndReached'
  | 'refreshing'
  | 'onRefresh'
> {
  getTime: (entry: Entry) => string
  getKey: (entry: Entry) => string
  ItemComponent: (props: { item: Entry }) => ReactNode
  HeaderComponent?: (props: DayHeadingProps) => ReactNode
  /** In place of the words that nothing has happened; null shows none. */
  ListEmptyComponent?: null
}

/** What has happened, day by day, read page by page. */
export function DayList<Entry>({
  data,
  getTime,
  getKey,
  ItemComponent,
  HeaderComponent = DayHeading,
  ListEmptyComponent,
  ...paging
}: DayListProps<Entry>) {
  const { colors, spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const { format } = useFormatDate()
  const today = useToday()
  const isConnected = useIsConnected() !== false
  if (!isConnected && paging.isLoading) return <RetryScreen onRetry={() => void paging.onRefresh()} />
  return (
    <AnimatedSectionList
      {...paging}
      data={groupByDay(data, getTime, format, today)}
      keyExtractor={(entry) => getKey(entry as Entry)}
      ItemComponent={ItemComponent as (props: { item: unknown }) => ReactNode}
      HeaderComponent={HeaderComponent}
      LoadingItemComponent={LoadingActivityItem}
      LoadingHeaderComponent={LoadingHeading}
      numLoadingItems={10}
      itemSeparators={false}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={null}
      ListEmptyComponent={ListEmptyComponent === null ? null : NoActivity}
      // Without a button in it, the keyboard could not scroll it in a browser.
      tabIndex={0}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.pageBackground, outlineOffset: -4 }}
      // The line at its head would cut the last card.
      ListFooterComponentStyle={{ marginTop: spacing.md }}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  )
}

const AnimatedSectionList = Animated.createAnimatedComponent(SectionList<unknown, { title: string }>)

const Gap = () => <View style={{ height: useTheme().spacing.xxs }} />

const NoActivity = () => (
  <View style={{ margin: useTheme().spacing.md }}>
    <ListEmptyComponent title="No Activity Found" />
  </View>
)

interface DayHeadingProps {
  section: { title: string }
  /** A semibold one. */
  fontFamily?: string
}

export function DayHeading({ section, fontFamily }: DayHeadingProps) {
  const { colors, fonts } = useTheme()
  return (
    <ListItemContainer role="heading" aria-level={2}>
      <ListItemValue valueStyle={[fontFamily ? { fontFamily } : fonts.semibold, { color: colors.textPrimary }]}>
        {section.title}
      </ListItemValue>
    </ListItemContainer>
  )
}

const LoadingHeading = () => (
  <ListItemContainer>
    <ListItemLoadingValue />
  </ListItemContainer>
)
