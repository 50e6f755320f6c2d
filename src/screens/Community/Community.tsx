import { Community as CommunityGlyph, Gift, Messages, Wrench } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type NavigationProp, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { DeskBellIcon } from '../../components/DashboardWidgets'
import { lazyScreen } from '../../components/LateScreen'
import {
  createTopTabNavigator,
  getTabOptions,
  topTab,
  type CommunityRoutes,
  type CommunityTabRoutes,
} from '../../components/navigation'
import { useListAmenitiesQuery } from '../../hooks/amenities'
import { useBrandingTheme } from '../../hooks/branding'
import { useUnitHasCommunityBroadcast, useUnitHasPackages, useUnitHasServiceRequests } from '../../hooks/persona'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { BroadcastMessagesList } from './BroadcastMessagesList'
import { HomeList } from './HomeList'

const Amenities = lazyScreen(() => import('../Amenities'), 'Amenities')
const Packages = lazyScreen(() => import('../Packages'), 'Packages')
const ServiceRequestsList = lazyScreen(() => import('../ServiceRequests/screens'), 'ServiceRequestsList')

export const CommunityTabNavigator = createTopTabNavigator<CommunityTabRoutes>()

/** What the unit's community offers, each under a tab; without any of it the community's page alone. */
export function Community() {
  const { Navigator, drawScreens } = CommunityTabNavigator
  const theme = useTheme()
  const [branding] = useBrandingTheme()
  const hasBroadcasts = useUnitHasCommunityBroadcast()
  const hasServiceRequests = useUnitHasServiceRequests()
  const hasPackages = useUnitHasPackages()
  const { data: amenitiesList } = useListAmenitiesQuery({ unitId: useUnitId() })
  const hasAmenities = amenitiesList.length > 0
  const leaveItThere = useLateAmenities(hasAmenities)
  if (!hasBroadcasts && !hasServiceRequests && !hasPackages && !hasAmenities) return <HomeList />

  const { home, broadcast_messages, service_requests, amenities, packages } = common.localeStrings
  return (
    <Navigator
      initialRouteName="Home"
      screenOptions={getTabOptions({ branding, theme })}
      screenListeners={{ tabPress: leaveItThere, swipeStart: leaveItThere }}
      style={{ backgroundColor: theme.colors.pageBackground }}
    >
      {drawScreens({
        Home: { ...topTab(home, CommunityGlyph), component: HomeList },
        Broadcasts: hasBroadcasts && { ...topTab(broadcast_messages, Messages), component: BroadcastMessagesList },
        ServiceRequests: hasServiceRequests && { ...topTab(service_requests, Wrench), component: ServiceRequestsList },
        Amenities: hasAmenities && { ...topTab(amenities, DeskBellIcon), component: Amenities },
        PackagesList: hasPackages && { ...topTab(packages, Gift), component: Packages },
      })}
    </Navigator>
  )
}

/**
 * The tab of the amenities comes late, and the toolkit drops the way to a tab that isn't there: goes on to it then. Returns
 * what to call when the resident has chosen another tab meanwhile.
 */
function useLateAmenities(hasAmenities: boolean) {
  const { setParams } = useNavigation<NavigationProp<CommunityRoutes, 'Community'>>()
  const { params } = useRoute<RouteProp<CommunityRoutes, 'Community'>>()
  const left = useRef<typeof params>(undefined)
  const goOn = useEffectEvent(() => {
    // "navigate" would also bring the community to the front, and close what the resident has opened meanwhile.
    if (params?.screen === 'Amenities' && params !== left.current) setParams(params)
  })
  useEffect(() => {
    if (hasAmenities) goOn()
  }, [hasAmenities])
  return () => {
    left.current = params
  }
}
