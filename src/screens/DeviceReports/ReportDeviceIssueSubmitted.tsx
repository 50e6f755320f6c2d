/*
 * Thanks the resident for a report and offers ways to further help. The device is looked up again
 * by the id in the route, and a button for troubleshooting appears if it is found, can be tested
 * and its unit hasn't been left. Both buttons open the support modal and hand it the unit, on
 * different screens.
 */
import { Button } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { FeedbackSubmittedIllustration } from '../../components/FeedbackSubmittedIllustration'
import type { DeviceReportRoutes } from '../../components/navigation'
import { Thanks } from '../../components/Thanks'
import { useUnitDevice } from '../../hooks/devices'
import { common } from '../../utils/strings'
import { canTroubleshootDevice, getInitialTroubleshootScreen } from '../../utils/troubleshooting'
import { useIsUnitLeft, useUnitInfo } from '../../utils/units'
import { localeStrings } from './strings'

/** Nothing lies below it in its stack: going back leads out of the report. */
export function ReportDeviceIssueSubmitted() {
  const { navigate } = useNavigation()
  const { data: unit } = useUnitInfo()
  const { params } = useRoute<RouteProp<DeviceReportRoutes, 'ReportDeviceIssueSubmitted'>>()
  const { data: device } = useUnitDevice(params.deviceId)
  // Of a unit that the app has left, the tests would hear no answers.
  const canTest = !useIsUnitLeft() && device && canTroubleshootDevice(device)
  // Works without the device, so this way to help remains when the device can't be found.
  const getSupport = () =>
    navigate('SupportModal', { screen: 'ContactUs', params: { navFromTroubleshooting: true }, unit })
  const troubleshoot = () => {
    // The button isn't drawn without a device; the check lets the compiler know that as well.
    if (!device) return
    const { id, type, attributes } = device
    // The device decides which screen comes first, and that screen gets just these three fields,
    // not the whole record.
    navigate('SupportModal', { screen: getInitialTroubleshootScreen(device), params: { id, type, attributes }, unit })
  }
  return (
    <Thanks
      picture={<FeedbackSubmittedIllustration />}
      title={localeStrings.title}
      text={localeStrings.content_1}
      advice={localeStrings.content_2}
    >
      {canTest && <Button onPress={troubleshoot}>{common.localeStrings.start_troubleshooting}</Button>}
      <Button onPress={getSupport}>{localeStrings.button_get_support}</Button>
    </Thanks>
  )
}
