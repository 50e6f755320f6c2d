import type { DeviceRecord } from '@habitra/device-kit'
import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useUnitDevicesQuery } from '../../hooks/devices'
import DeviceList from '../DeviceList'
import { useHeaderLeftBack } from '../HeaderOptions'

interface DevicePageProps {
  isOffered: (device: DeviceRecord) => boolean
  onPress: (device: DeviceRecord) => void
}

/** Lets the resident pick one of the devices that come into question. */
export function DevicePage({ isOffered, onPress }: DevicePageProps) {
  const { spacing } = useTheme()
  const { data: devices = [] } = useUnitDevicesQuery()
  useHeaderLeftBack({})
  return (
    <View style={{ flex: 1, paddingHorizontal: spacing.md }}>
      <DeviceList filteredDevices={devices.filter(isOffered)} onPress={({ item }) => onPress(item)} />
    </View>
  )
}
