import { Auto, Hub, Lock } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { createTopTabNavigator, getTabOptions, topTab, type SmartHomeTabRoutes } from '../../components/navigation'
import { useBrandingTheme } from '../../hooks/branding'
import { useHasAnyDevice, useUnitHasHub } from '../../hooks/persona'
import { common } from '../../utils/strings'
import { SmartHomeAutomations } from './SmartHomeAutomations'
import { SmartHomeDevices } from './SmartHomeDevices'
import { SmartHomeHub } from './SmartHomeHub'

const { Navigator, Screen } = createTopTabNavigator<SmartHomeTabRoutes>()

export function SmartHomeTabs() {
  const theme = useTheme()
  const [branding] = useBrandingTheme()
  const hasDevices = useHasAnyDevice()
  const hasHub = useUnitHasHub()
  const { devices, automations, hub } = common.localeStrings
  return (
    <Navigator
      screenOptions={getTabOptions({ branding, theme })}
      style={{ backgroundColor: theme.colors.pageBackground }}
    >
      <Screen name="Devices" component={SmartHomeDevices} options={topTab(devices, Lock)} />
      {hasDevices && hasHub && (
        <Screen name="Automations" component={SmartHomeAutomations} options={topTab(automations, Auto)} />
      )}
      {hasHub && <Screen name="Hub" component={SmartHomeHub} options={topTab(hub, Hub)} />}
    </Navigator>
  )
}
