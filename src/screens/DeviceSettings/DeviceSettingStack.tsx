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

const { Navigator, Screen } = createStackNavigator<DeviceSettingsRoutes>()

/** What can be set on a thermostat itself. */
export function DeviceSettingStack() {
  const theme = useTheme()
  const { thermostat_settings, emergency_heat } = modalTitles.localeStrings
  return (
    <Navigator initialRouteName="DeviceSettings" screenOptions={getStackOptions(theme)}>
      <Screen
        name="DeviceSettings"
        component={DeviceSettings}
        options={{ title: common.localeStrings.device_settings }}
      />
      <Screen name="ThermostatSettings" component={ThermostatSettings} options={{ title: thermostat_settings }} />
      <Screen name="EmergencyHeat" component={EmergencyHeat} options={{ title: emergency_heat }} />
    </Navigator>
  )
}
