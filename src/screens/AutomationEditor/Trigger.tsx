/*
 * Sets which state of the chosen device starts the automation and stores it in the draft. The
 * picker's attributes and operators come from useInitialTriggerState, which gets the device from
 * the route and the draft. Done dispatches them, then goes on to the outcomes or back to the
 * automation.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCurrentAutomation } from '../../components/Automation'
import { PickerPage } from '../../components/EditorPage'
import type { AutomationRoutes, StackNavigation } from '../../components/navigation'
import { hasOutcome } from '../../utils/automations'
import { toOutcomeDevice } from '../../utils/deviceOutcomes'
import { common } from '../../utils/strings'
import { DeviceCausePicker } from './components/DeviceCausePicker'
import { localeStrings } from './strings'
import { useShowAutomation } from './useAutomationNavigation'
import { useInitialTriggerState } from './useInitialTriggerState'

/** Sets the state of one device that sets the automation off. */
export function Trigger() {
  const { navigate } = useNavigation<StackNavigation<AutomationRoutes>>()
  const showAutomation = useShowAutomation()
  const { device } = useRoute<RouteProp<AutomationRoutes, 'Trigger'>>().params
  const [automation, dispatch] = useCurrentAutomation()
  const { attributes, operators, handleChange, sensorType } = useInitialTriggerState({ device, automation })

  const finish = () => {
    // The device's own attributes are renamed because attributes already means the values picked
    // on this page.
    const { id, type, attributes: deviceAttributes } = device
    dispatch({ type: 'ADD_TRIGGER', payload: { deviceId: id, attributes, operators, type, deviceAttributes } })
    // An unsaved draft without an outcome still needs one, so the next step is Outcomes. With id
    // 12, or with an outcome already set, the resident returns to the automation.
    if (automation.id === null && !hasOutcome(automation)) navigate('Outcomes')
    else showAutomation()
  }
  // The last two are the words put into the prompt after the device name: detects for a
  // sensor_notification device, is for the others.
  const { when_device_condition_text, detects, is } = localeStrings
  return (
    <PickerPage
      prompt={common.localeStrings.formatString(
        when_device_condition_text,
        device.name,
        device.type === 'sensor_notification' ? detects : is,
      )}
      onDone={finish}
    >
      <DeviceCausePicker
        deviceType={device.type}
        device={toOutcomeDevice(device, attributes)}
        value={attributes}
        operators={operators}
        onChange={handleChange}
        sensorType={sensorType}
      />
    </PickerPage>
  )
}
