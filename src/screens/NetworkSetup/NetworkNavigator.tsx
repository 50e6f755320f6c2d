import { useTheme } from '@habitra/native-ui'
import { createStackNavigator, getStackOptions, type NetworkRoutes } from '../../components/navigation'
import { Ethernet } from './Ethernet'
import { NetworkSettings } from './NetworkSettings'
import { NetworkSuccess } from './NetworkSuccess'
import { WifiConnecting } from './WifiConnecting'
import { WifiPassword } from './WifiPassword'
import { WifiScanning } from './WifiScanning'
import { WifiSelect } from './WifiSelect'

const { Navigator, Screen } = createStackNavigator<NetworkRoutes>()

/** Moves the home's hub to a Wi-Fi network or to a cable. */
export function NetworkStack() {
  const theme = useTheme()
  return (
    <Navigator initialRouteName="NetworkSetup" screenOptions={{ ...getStackOptions(theme), title: 'Network Setup' }}>
      <Screen name="NetworkSetup" component={NetworkSettings} />
      <Screen name="WifiScanning" component={WifiScanning} />
      <Screen name="WifiSelect" component={WifiSelect} />
      <Screen name="WifiConnecting" component={WifiConnecting} />
      <Screen name="Ethernet" component={Ethernet} />
      <Screen name="WifiPassword" component={WifiPassword} />
      <Screen name="NetworkSuccess" component={NetworkSuccess} />
    </Navigator>
  )
}
