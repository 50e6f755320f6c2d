import { useTheme } from '@habitra/native-ui'
import { createStackNavigator, getStackOptions, type NetworkRoutes } from '../../components/navigation'
import { Ethernet } from './Ethernet'
import { NetworkSettings } from './NetworkSettings'
import { NetworkSuccess } from './NetworkSuccess'
import { WifiConnecting } from './WifiConnecting'
import { WifiPassword } from './WifiPassword'
import { WifiScanning } from './WifiScanning'
import { WifiSelect } from './WifiSelect'

const { Navigator, drawScreens } = createStackNavigator<NetworkRoutes>()

/** Moves the home's hub to a Wi-Fi network or to a cable. */
export function NetworkStack() {
  const theme = useTheme()
  return (
    <Navigator initialRouteName="NetworkSetup" screenOptions={{ ...getStackOptions(theme), title: 'Network Setup' }}>
      {drawScreens({
        NetworkSetup: { component: NetworkSettings },
        WifiScanning: { component: WifiScanning },
        WifiSelect: { component: WifiSelect },
        WifiConnecting: { component: WifiConnecting },
        Ethernet: { component: Ethernet },
        WifiPassword: { component: WifiPassword },
        NetworkSuccess: { component: NetworkSuccess },
      })}
    </Navigator>
  )
}
