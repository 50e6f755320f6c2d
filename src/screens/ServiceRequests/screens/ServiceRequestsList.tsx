import { CardFlatList, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { AddButton } from '../../../components/AddButton'
import { SplitButtonGroup } from '../../../components/FormFields'
import type { CommunityTabRoutes, StackNavigation } from '../../../components/navigation'
import { useStackHeaderScrollHandler } from '../../../components/NavigationHeader'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useBottomTabInsets } from '../../../components/TabBar'
import { logEvent } from '../../../utils/analytics'
import type { ServiceRequestStatus } from '../../../utils/serviceRequests'
import { a11y, common } from '../../../utils/strings'
import { useUnitId } from '../../../utils/units'
import { useListServiceRequestsQuery } from '../queries'
import { statuses, statusNames } from '../status'
import { localeStrings } from '../strings'
import { emptyLists } from './emptyLists'
import { newRequestPressedEvent } from './events'
import { ServiceRequestsListItem, type ListedServiceRequest } from './ServiceRequestsListItem'
import { ServiceRequestsListLoadingItem } from './ServiceRequestsListLoadingItem'

/** What the resident has asked the community's staff to see to. The route says which side shows: whoever returns here picks it. */
export function ServiceRequestsList() {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation()
  const { setParams } = useNavigation<StackNavigation<CommunityTabRoutes>>()
  const side = useRoute<RouteProp<CommunityTabRoutes, 'ServiceRequests'>>().params?.state ?? 'open'
  const { unavailableOffline } = useOfflineBannerContext()
  const create = () =>
    void unavailableOffline(() => {
      navigate('NewServiceRequest')
      logEvent(newRequestPressedEvent)
    })
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <SplitButtonGroup
        label={common.localeStrings.service_requests}
        options={statusNames.map((value) => ({ label: localeStrings[statuses[value].list], value }))}
        value={side}
        onChangeValue={(state) => setParams({ state })}
        size="small"
        // The longest, in Spanish, has room on one line.
        buttonProps={(props) => ({ ...props, contentStyle: { paddingHorizontal: 0 }, textStyle: { fontSize: 14 } })}
        style={{ marginHorizontal: spacing.md, marginTop: spacing.md }}
      />
      <Requests key={side} state={side} />
      <AddButton aria-label={a11y.localeStrings.create_sr_a11y_label} onPress={create} />
    </View>
  )
}

function Requests({ state }: { state: ServiceRequestStatus }) {
  const { spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const { data, isUnread, ...list } = useListServiceRequestsQuery({ unitId: useUnitId(), state })
  return (
    <AnimatedList
      {...list}
      data={data.map((request) => ({ ...request, isUnread: isUnread(request.service_request_id) }))}
      // A new request moves the others on by one, so that two pages can hold the same one.
      keyExtractor={(_request, index) => String(index)}
      ItemComponent={ServiceRequestsListItem}
      LoadingItemComponent={ServiceRequestsListLoadingItem}
      ListEmptyComponent={emptyLists[state]}
      spacing={spacing.sm}
      ListHeaderComponent={<View style={{ height: spacing.md }} />}
      ListFooterComponentStyle={{ minHeight: 92 }}
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: spacing.md, paddingBottom: bottom }}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
    />
  )
}

const AnimatedList = Animated.createAnimatedComponent(CardFlatList<ListedServiceRequest>)
