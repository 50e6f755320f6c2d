import type { DeviceRecord } from '@habitra/device-kit'
import { useQueryRefresh } from '@habitra/hooks'
import { useTheme } from '@habitra/native-ui'
import { RefreshControl } from 'react-native'
import Animated from 'react-native-reanimated'
import { DashboardWidgetsBase } from '../../components/DashboardWidgets'
import { useHubOfflineBannerContext } from '../../components/HubOffline'
import { MenuIcon, type MenuOption } from '../../components/Menu'
import { RetryScreen } from '../../components/MessageScreen'
import { useStackHeaderScrollHandler } from '../../components/NavigationHeader'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { keepFocusBetween, useBottomTabInsets } from '../../components/TabBar'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useHubQuery } from '../../hooks/hubs'
import { useHubOnIOTWifi } from '../../hooks/persona'
import type { Hub } from '../../utils/hubs'
import { useUnitInfo } from '../../utils/units'
import { ConnectionContent, EmptyHub, type DeviceCounts } from './ConnectionContent'
import { onChangeNetworkEvent } from './events'
import { localeStrings } from './strings'
import { useNetworkSetup } from './useNetworkSetup'

/** Whether the platform reaches the hub, by which way, and how many of the unit's devices the hub reaches. */
export function HubCard() {
  const { spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const { data: unit } = useUnitInfo()
  const hubRead = useHubQuery(unit?.hubId)
  const { data: hub, isLoadingError } = hubRead
  const hubRefresh = useQueryRefresh(hubRead)
  const devices = useUnitDevicesQuery({ select: countDevices })
  const menu = useHubMenu(hub)
  if (isLoadingError) return <RetryScreen onRetry={() => void hubRefresh.onRefresh()} />

  const refresh = () => {
    void hubRefresh.onRefresh()
    void devices.onRefresh()
  }
  const { hub_status } = localeStrings
  return (
    <Animated.ScrollView
      showsVerticalScrollIndicator={false}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      refreshControl={<RefreshControl refreshing={hubRefresh.refreshing || devices.refreshing} onRefresh={refresh} />}
      style={keepFocusBetween(0, bottom)}
      contentContainerStyle={{ padding: spacing.md, paddingBottom: bottom }}
    >
      <DashboardWidgetsBase
        type="Hub Status"
        title={hub_status}
        headerTitle={hub_status}
        deviceMenuOptions={menu}
        isDisabledMenu={menu.length === 0 || hub?.model === 'virtual'}
      >
        {hub ? <ConnectionContent hub={hub} devices={devices.data} /> : <EmptyHub />}
      </DashboardWidgetsBase>
    </Animated.ScrollView>
  )
}

/** The card draws again when the numbers change, not with every device. */
const countDevices = (devices: DeviceRecord[]): DeviceCounts => {
  const online = devices.filter((device) => device.online).length
  return { online, offline: devices.length - online }
}

function useHubMenu(hub: Hub | undefined): MenuOption[] {
  const open = useNetworkSetup(onChangeNetworkEvent)
  const { unavailableOffline } = useOfflineBannerContext()
  const { unavailableHubOffline } = useHubOfflineBannerContext()
  const isOnIOTWifi = useHubOnIOTWifi()
  if (!hub?.online || isOnIOTWifi) return []

  const isWithoutWifi = hub.connection === 'mobile' || hub.connection === 'ethernet'
  return [
    {
      label: isWithoutWifi ? localeStrings.connect_to_network : localeStrings.change_network,
      StartAdornment: MenuIcon.WireGlobe,
      onPress: () => unavailableOffline(() => unavailableHubOffline(open)),
    },
  ]
}
