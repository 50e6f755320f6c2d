import { DeviceCardLoading, type DeviceRecord } from '@habitra/device-kit'
import { CardFlatList, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { AwayModeDisabledBanner, CommunityWifiBanner, HomeUnreachableBanner } from '../../components/DashboardBanners'
import {
  DeviceCardItem,
  DeviceConfigProvider,
  hasDeviceCard,
  NoDevices,
  stackedCards,
} from '../../components/DeviceCards'
import { useStackHeaderScrollHandler } from '../../components/NavigationHeader'
import { RingDeviceCard } from '../../components/RingDeviceCards'
import { ScheduledMaintenanceStatusBanner, ServerIncidentBanner } from '../../components/StatusBanners'
import { keepFocusBetween, useBottomTabInsets } from '../../components/TabBar'
import { useAllDevices } from '../../hooks/allDevices'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { isRingDevice, type RingDevice } from '../../utils/ring'

/** Every device of the unit that has a card, then its cameras. */
export function SmartHomeDevices() {
  const { spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const { data, isComplete, error, refreshing, onRefresh } = useAllDevices({ select: toCards })
  const isEmpty = data.length === 0
  return (
    <DeviceConfigProvider uiElement="smart home">
      <AnimatedList
        data={data}
        // What fills a phone's window; the others follow at once.
        initialNumToRender={3}
        keyExtractor={getKey}
        ItemComponent={ResidentDeviceItem}
        LoadingItemComponent={LoadingCard}
        isLoading={isEmpty && !isComplete}
        // Devices and cameras are read apart: those that are there stand above the failure of the others.
        hasNextPage={!isEmpty && !isComplete}
        error={error}
        onEndReached={error ? onRefresh : undefined}
        refreshing={refreshing}
        onRefresh={onRefresh}
        ListHeaderComponent={<Banners hasDevices={!isEmpty} />}
        ListEmptyComponent={NoDevices}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        style={keepFocusBetween(0, bottom)}
        contentContainerStyle={[{ paddingHorizontal: spacing.md, paddingBottom: bottom }, stackedCards]}
      />
    </DeviceConfigProvider>
  )
}

type ListedDevice = Pick<DeviceRecord, 'id'> | RingDevice

const AnimatedList = Animated.createAnimatedComponent(CardFlatList<ListedDevice>)

/** Only the ids, so that locking a door redraws its own card and not the list. */
const toCards = (devices: DeviceRecord[]) => devices.filter(hasDeviceCard).map(({ id }) => ({ id }))

const getKey = (device: ListedDevice) => `${isRingDevice(device) ? 'camera' : 'device'}-${device.id}`

const ResidentDeviceItem = ({ item }: { item: ListedDevice }) =>
  isRingDevice(item) ? <RingDeviceCard device={item} uiElement="smart home" /> : <DeviceCardItem id={item.id} />

function LoadingCard() {
  const { shadows } = useTheme()
  return <DeviceCardLoading style={[{ alignSelf: 'center', width: '100%' }, shadows.regular]} />
}

function Banners({ hasDevices }: { hasDevices: boolean }) {
  const { spacing } = useTheme()
  const { isError, failureCount } = useUnitDevicesQuery({
    select: () => true,
    notifyOnChangeProps: ['isError', 'failureCount'],
  })
  return (
    <View style={{ paddingVertical: spacing.xs }}>
      <AwayModeDisabledBanner />
      <CommunityWifiBanner />
      <ScheduledMaintenanceStatusBanner />
      <ServerIncidentBanner />
      {/* A single failure doesn't count: the next try usually succeeds. Without devices the list tells of it. */}
      {hasDevices && (isError || failureCount > 1) && <HomeUnreachableBanner />}
    </View>
  )
}
