/*
 * Lets the resident set the attributes of one device and writes them into the draft automation.
 * The device comes from the route params, and the picker starts from the draft's effects for it
 * or, without any, from defaults for its type. Done dispatches the values and returns to the
 * automation.
 */
import type { DeviceRecord } from '@habitra/device-kit'
import { useRoute, type RouteProp } from '@react-navigation/native'
import {
  convertAutomationEventsToAttributeValues,
  useCurrentAutomation,
  type Automation,
} from '../../components/Automation'
import { OutcomePage } from '../../components/EditorPage'
import type { AutomationRoutes } from '../../components/navigation'
import { useDeviceOutcomePickerState } from '../../hooks/deviceOutcomes'
import { getInitialDeviceOutcomeAttributes } from '../../utils/deviceOutcomes'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'
import { useShowAutomation } from './useAutomationNavigation'

/** Sets what the automation makes of one device. */
export function DeviceEffect() {
  const { device } = useRoute<RouteProp<AutomationRoutes, 'DeviceEffect'>>().params
  const [automation, dispatch] = useCurrentAutomation()
  const { hasExistingAttributes, attributes, handleChange } = useDeviceEffectInitialState({ device, automation })
  const showAutomation = useShowAutomation()

  const finish = () => {
    // A device picked in DeviceEffectSelect has no effects yet, so it is added; one opened from
    // its row in the outcomes section has some, so it is edited. The test reads the draft, not
    // what was changed in the picker.
    const type = hasExistingAttributes ? 'EDIT_DEVICE_OUTCOME' : 'ADD_DEVICE_OUTCOME'
    dispatch({ type, payload: { deviceId: device.id, attributes } })
    showAutomation()
  }
  return (
    <OutcomePage
      prompt={common.localeStrings.formatString(localeStrings.device_effect_text, device.name, automation.name)}
      device={device}
      attributes={attributes}
      handleChange={handleChange}
      onDone={finish}
    />
  )
}

function useDeviceEffectInitialState({ device, automation }: { device: DeviceRecord; automation: Automation }) {
  const existing = convertAutomationEventsToAttributeValues(automation.device_attribute_effects, device.id)
  // An empty object means that the draft doesn't set this device.
  const hasExistingAttributes = Object.keys(existing).length > 0
  // A device without an attribute list counts as having no cooling setpoint.
  const hasCoolingSetpoint = device.attributes?.some(({ name }) => name === 'cooling_setpoint') ?? false
  const state = useDeviceOutcomePickerState(
    hasExistingAttributes ? existing : getInitialDeviceOutcomeAttributes(device.type, hasCoolingSetpoint, device),
  )
  return { hasExistingAttributes, ...state }
}
