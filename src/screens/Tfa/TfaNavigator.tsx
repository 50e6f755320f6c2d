import { useTheme } from '@habitra/native-ui'
import { createStackNavigator, getStackOptions, type TfaRoutes } from '../../components/navigation'
import { Tfa } from './Tfa'
import { TfaEnableRecoveryCodes } from './TfaEnableRecoveryCodes'

const { Navigator, drawScreens } = createStackNavigator<TfaRoutes>()

/** The settings of two-factor authentication. */
export default function TfaStack() {
  const theme = useTheme()
  return (
    <Navigator initialRouteName="Tfa" screenOptions={getStackOptions(theme)}>
      {drawScreens({
        Tfa: { component: Tfa },
        TfaRecoveryCodes: { component: TfaEnableRecoveryCodes },
      })}
    </Navigator>
  )
}
