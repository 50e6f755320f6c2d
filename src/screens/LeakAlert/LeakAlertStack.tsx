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

const { Navigator, drawScreens } = createStackNavigator<LeakAlertRoutes>()

/** The resident says what has become of the water that a sensor has found. */
export function LeakAlertStack() {
  const { params } = useRoute<RouteProp<RouteParams, 'LeakAlertNavigator'>>()
  const { confirm_leak, false_alarm } = localeStrings
  return (
    <Navigator initialRouteName="LeakAlert" screenOptions={getStackOptions(useTheme())}>
      {drawScreens({
        LeakAlert: {
          title: '',
          header: (props) => <NavigationHeader {...props} />,
          // Opened at one of the other screens, the stack never shows this one.
          initialParams: params as LeakAlertRoutes['LeakAlert'],
          component: LeakAlert,
        },
        ConfirmLeak: { title: confirm_leak, component: ConfirmLeak },
        ConfirmLeakConfirmation: { title: confirm_leak, component: ConfirmLeakConfirmation },
        FalseLeakAlert: { title: false_alarm, component: FalseLeakAlert },
        FalseLeakAlertConfirmation: { title: false_alarm, component: FalseLeakAlertConfirmation },
      })}
    </Navigator>
  )
}
