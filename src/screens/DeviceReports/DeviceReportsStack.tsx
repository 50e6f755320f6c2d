/*
 * Sets up the two screens of a device report, the form first and then the thanks. The form
 * replaces itself with the thanks once the report is sent, so both names here must match the ones
 * it navigates with.
 */
import { useTheme } from '@habitra/native-ui'
import { createStackNavigator, getStackOptions, type DeviceReportRoutes } from '../../components/navigation'
import { ReportDeviceIssue } from './ReportDeviceIssue'
import { ReportDeviceIssueSubmitted } from './ReportDeviceIssueSubmitted'
import { localeStrings } from './strings'

const { Navigator, drawScreens } = createStackNavigator<DeviceReportRoutes>()

/** The resident tells what is wrong with a device. */
export function DeviceReportsStack() {
  // One title for the whole stack, as neither screen below brings its own.
  const screenOptions = { ...getStackOptions(useTheme()), title: localeStrings.report_device_issue }
  return (
    <Navigator initialRouteName="ReportDeviceIssue" screenOptions={screenOptions}>
      {drawScreens({
        ReportDeviceIssue: { component: ReportDeviceIssue },
        ReportDeviceIssueSubmitted: { component: ReportDeviceIssueSubmitted },
      })}
    </Navigator>
  )
}
