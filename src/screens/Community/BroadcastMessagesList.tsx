import { CardFlatList, useTheme } from '@habitra/native-ui'
import { lazyView } from '@habitra/utils'
import { Suspense } from 'react'
import Animated from 'react-native-reanimated'
import { useStackHeaderScrollHandler } from '../../components/NavigationHeader'
import { useBottomTabInsets } from '../../components/TabBar'
import { useUnitId } from '../../utils/units'
import type { ListedBroadcastMessage } from './BroadcastMessageListItem'
import { BroadcastMessagesListLoadingItem } from './BroadcastMessagesListLoadingItem'
import { EmptyMessageList } from './EmptyMessageList'
import { useListBroadcastMessagesQuery } from './queries'

/** What the community's staff has written to the residents, the newest first. */
export function BroadcastMessagesList() {
  const { colors, spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const { data, isUnread, ...list } = useListBroadcastMessagesQuery({ unitId: useUnitId() })
  return (
    <AnimatedList
      {...list}
      data={data.map((message) => ({ ...message, isUnread: isUnread(message.message_id) }))}
      // A new message moves the others on by one, so that two pages can hold the same one.
      keyExtractor={(_message, index) => String(index)}
      ItemComponent={Item}
      LoadingItemComponent={BroadcastMessagesListLoadingItem}
      ListEmptyComponent={EmptyMessageList}
      contentContainerStyle={{ flexGrow: 1, padding: spacing.md }}
      ListFooterComponentStyle={{ minHeight: 130, paddingBottom: bottom }}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.pageBackground }}
    />
  )
}

const AnimatedList = Animated.createAnimatedComponent(CardFlatList<ListedBroadcastMessage>)

/** Comes with the first message, together with what reads its Markdown. */
const BroadcastMessageListItem = lazyView(() => import('./BroadcastMessageListItem'), 'default')

const Item = ({ item }: { item: ListedBroadcastMessage }) => (
  <Suspense fallback={<BroadcastMessagesListLoadingItem />}>
    <BroadcastMessageListItem item={item} />
  </Suspense>
)
