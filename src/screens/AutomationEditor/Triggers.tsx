/*
 * Lists the devices that can start an automation and opens Trigger with the one pressed.
 */
import { findDeviceType, type DeviceRecord } from '@habitra/device-kit'
import { useNavigation } from '@react-navigation/native'
import { standardAllowedTypes } from '../../components/DeviceList'
import { DevicePage } from '../../components/EditorPage'
import type { AutomationRoutes, StackNavigation } from '../../components/navigation'

/** Offers the devices whose changes can set the automation off. */
export function Triggers() {
  const { navigate } = useNavigation<StackNavigation<AutomationRoutes>>()
  return <DevicePage isOffered={canTrigger} onPress={(device) => navigate('Trigger', { device })} />
}

function canTrigger(device: DeviceRecord) {
  // The test uses the type worked out by findDeviceType, not device.type. A device for which it
  // finds none isn't offered.
  const kind = findDeviceType(device)
  return kind !== undefined && standardAllowedTypes.includes(kind)
}
