import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { NavigationHeader } from '../../components/NavigationHeader'
import {
  createStackNavigator,
  getStackOptions,
  type LeakAlertRoutes,
  type RouteParams,
} from '../../components/navigation'
import { ConfirmLeakConfirmation, FalseLeakAlertConfirmation } from './confirmations'
import { ConfirmLeak } from './ConfirmLeak'
import { FalseLeakAlert } from './FalseLeakAlert'
import { LeakAlert } from './LeakAlert'
import { localeStrings } from './strings'

const { Navigator, Screen } = createStackNavigator<LeakAlertRoutes>()

/** The resident says what has become of the water that a sensor has found. */
export function LeakAlertStack() {
  const { params } = useRoute<RouteProp<RouteParams, 'LeakAlertNavigator'>>()
  const { confirm_leak, false_alarm } = localeStrings
  return (
    <Navigator initialRouteName="LeakAlert" screenOptions={getStackOptions(useTheme())}>
      <Screen
        name="LeakAlert"
        component={LeakAlert}
        // Opened at one of the other screens, the stack never shows this one.
        initialParams={params as LeakAlertRoutes['LeakAlert']}
        options={{ title: '', header: (props) => <NavigationHeader {...props} /> }}
      />
      <Screen name="ConfirmLeak" component={ConfirmLeak} options={{ title: confirm_leak }} />
      <Screen name="ConfirmLeakConfirmation" component={ConfirmLeakConfirmation} options={{ title: confirm_leak }} />
      <Screen name="FalseLeakAlert" component={FalseLeakAlert} options={{ title: false_alarm }} />
      <Screen
        name="FalseLeakAlertConfirmation"
        component={FalseLeakAlertConfirmation}
        options={{ title: false_alarm }}
      />
    </Navigator>
  )
}
