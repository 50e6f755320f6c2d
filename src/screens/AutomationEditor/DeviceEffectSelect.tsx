/*
 * Lists the devices that can still become an outcome and opens DeviceEffect for the one pressed.
 * The filter asks for an allowed type, no disable_automations flag, and a device that is neither
 * the first cause nor among the effects.
 */
import type { DeviceRecord } from '@habitra/device-kit'
import { useNavigation } from '@react-navigation/native'
import { useCurrentAutomation, type Automation } from '../../components/Automation'
import { standardAllowedOutcomeTypes } from '../../components/DeviceList'
import { DevicePage } from '../../components/EditorPage'
import type { AutomationRoutes, StackNavigation } from '../../components/navigation'

/** Offers the devices that the automation can still set. */
export function DeviceEffectSelect() {
  const { navigate } = useNavigation<StackNavigation<AutomationRoutes>>()
  // The filter is rebuilt from the draft on each render. With a cause on device 4 and effects on 7
  // and 9, those three are left out; without a cause, no device is dropped for that reason.
  const [automation] = useCurrentAutomation()
  return (
    <DevicePage
      isOffered={createAvailableDevicesFilter(automation)}
      onPress={(device) => navigate('DeviceEffect', { device })}
    />
  )
}

/** An automation doesn't set the device that sets it off. */
const createAvailableDevicesFilter =
  ({ device_attribute_causes: [cause], device_attribute_effects }: Automation) =>
  ({ id, type, disable_automations }: DeviceRecord) =>
    standardAllowedOutcomeTypes.includes(type) &&
    !disable_automations &&
    id !== cause?.device_id &&
    !device_attribute_effects.some(({ device_id }) => device_id === id)
