/*
 * Sets up the screens for a thermostat's settings, opening on DeviceSettings. The theme's options
 * apply to the whole stack, while each screen brings its own title. Whoever opens the stack can
 * name a screen and its params, as the tests beside it do.
 */
import { useTheme } from '@habitra/native-ui'
import {
  createStackNavigator,
  getStackOptions,
  modalTitles,
  type DeviceSettingsRoutes,
} from '../../components/navigation'
import { common } from '../../utils/strings'
import { DeviceSettings } from './DeviceSettings'
import { EmergencyHeat } from './EmergencyHeat'
import { ThermostatSettings } from './ThermostatSettings'

const { Navigator, drawScreens } = createStackNavigator<DeviceSettingsRoutes>()

/** What can be set on a thermostat itself. */
export function DeviceSettingStack() {
  const theme = useTheme()
  // Read while drawing, not once when the module loads, so the titles are the ones that hold at
  // that moment.
  const { thermostat_settings, emergency_heat } = modalTitles.localeStrings
  return (
    <Navigator initialRouteName="DeviceSettings" screenOptions={getStackOptions(theme)}>
      {drawScreens({
        DeviceSettings: { title: common.localeStrings.device_settings, component: DeviceSettings },
        ThermostatSettings: { title: thermostat_settings, component: ThermostatSettings },
        EmergencyHeat: { title: emergency_heat, component: EmergencyHeat },
      })}
    </Navigator>
  )
}
