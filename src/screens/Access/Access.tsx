import { CardFlatList, ListEmptyComponent, useTheme } from '@habitra/native-ui'
import { UnreadableError } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { ADD_BUTTON, AddButton } from '../../components/AddButton'
import { CommunityWifiBanner } from '../../components/DashboardBanners'
import { useHubOfflineBannerContext } from '../../components/HubOffline'
import { InlineRetry } from '../../components/MessageScreen'
import type { AccessRoutes, StackNavigation } from '../../components/navigation'
import { NavigationHeaderBigTitle, useHeaderScrollHandler } from '../../components/NavigationHeader'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { keepFocusBetween, useFABBottomTabInset } from '../../components/TabBar'
import { useListReservationsQuery } from '../../hooks/amenities'
import { useClearDeepLinkOnMount } from '../../hooks/links'
import { useCanCreateGuestCode, useHasAmenities, useIsSalto } from '../../hooks/persona'
import { useFollowedUnitAccessQuery, useUnitAccessQuery } from '../../hooks/unitAccess'
import { useDisableApplePay } from '../../hooks/useDisableApplePay'
import { getAccessGroups, type AccessGroup } from '../../utils/accessItems'
import { logEvent } from '../../utils/analytics'
import { useAppReviewPrompt } from '../../utils/review'
import { useAppState } from '../../utils/startUp'
import { a11y, common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { createGuestEventData } from './events'
import { Item, LoadingItem } from './Item'
import { localeStrings } from './strings'

/** Everybody who can open the doors: the resident, the guests and who delivers something. */
export function Access() {
  const { colors, spacing } = useTheme()
  const { setOptions } = useNavigation<StackNavigation<AccessRoutes, 'Access'>>()
  const { scrollHandler } = useHeaderScrollHandler(setOptions)
  const bottom = useFABBottomTabInset()
  const access = useUnitAccessQuery()
  // Their codes stand among the resident's own.
  const reservations = useListReservationsQuery({ unitId: useUnitId(), status: 'current' })
  const hasAmenities = useHasAmenities()
  useDisableApplePay(useIsSalto(), useAppState())
  useAppReviewPrompt()
  useClearDeepLinkOnMount()
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ReadOften />
      <AnimatedList
        data={access.data && getAccessGroups(access.data)}
        isLoading={!access.data}
        error={access.error}
        refreshing={access.refreshing || reservations.refreshing}
        onRefresh={() => Promise.all([access.onRefresh(), hasAmenities && reservations.onRefresh()])}
        keyExtractor={(_group, index) => String(index)}
        spacing={spacing.xs}
        ItemComponent={Item}
        LoadingItemComponent={LoadingItem}
        ListHeaderComponent={
          <View style={{ marginBottom: spacing.md }}>
            <NavigationHeaderBigTitle title={common.localeStrings.access} />
            <CommunityWifiBanner style={{ marginTop: spacing.md, marginBottom: 0 }} />
          </View>
        }
        ListEmptyComponent={
          // The resident has codes, though they can't be read.
          access.data?.resident.isUnreadable ? (
            <InlineRetry error={new UnreadableError()} onRetry={() => void access.onRefresh()} />
          ) : (
            <ListEmptyComponent title={localeStrings.no_codes} />
          )
        }
        // Everything is on one page.
        ListFooterComponent={null}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        style={keepFocusBetween(0, bottom)}
        // The last row ends above the button.
        contentContainerStyle={{
          padding: spacing.md,
          paddingTop: spacing.xxs,
          paddingBottom: bottom + ADD_BUTTON + spacing.md,
        }}
      />
      {useCanCreateGuestCode() && <CreateGuestButton />}
    </View>
  )
}

/** Stands apart, so that the list isn't drawn again as another tab opens. */
function ReadOften() {
  useFollowedUnitAccessQuery()
  return null
}

const AnimatedList = Animated.createAnimatedComponent(CardFlatList<AccessGroup>)

function CreateGuestButton() {
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { unavailableHubOffline } = useHubOfflineBannerContext()
  const create = () => {
    logEvent(createGuestEventData)
    navigate('GuestAccess', { screen: 'NewGuestCode' })
  }
  return (
    <AddButton
      aria-label={a11y.localeStrings.fab_create_access_code_label}
      onPress={() => unavailableOffline(() => unavailableHubOffline(create))}
    />
  )
}
