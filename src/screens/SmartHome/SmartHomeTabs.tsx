import { Auto, Hub, Lock } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useWindowDimensions } from 'react-native'
import { createTopTabNavigator, getTabOptions, topTab, type SmartHomeTabRoutes } from '../../components/navigation'
import { useBrandingTheme } from '../../hooks/branding'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useGetLanuage } from '../../hooks/language'
import { useHasAnyDevice, useUnitHasHub } from '../../hooks/persona'
import { common } from '../../utils/strings'
import { SmartHomeAutomations } from './SmartHomeAutomations'
import { SmartHomeDevices } from './SmartHomeDevices'
import { SmartHomeHub } from './SmartHomeHub'

export const SmartHomeTabNavigator = createTopTabNavigator<SmartHomeTabRoutes>()

export function SmartHomeTabs() {
  const { Navigator, drawScreens } = SmartHomeTabNavigator
  const theme = useTheme()
  const [branding] = useBrandingTheme()
  const hasDevices = useMayHaveDevices()
  const hasHub = useUnitHasHub()
  const { devices, automations, hub } = common.localeStrings
  // On a phone the longer Spanish names would push the hub out of sight.
  const { width } = useWindowDimensions()
  const hasRoomForIcons = useGetLanuage() === 'en' || width > 450
  return (
    <Navigator
      screenOptions={{ ...getTabOptions({ branding, theme }), tabBarShowIcon: hasRoomForIcons }}
      style={{ backgroundColor: theme.colors.pageBackground }}
    >
      {drawScreens({
        Devices: { ...topTab(devices, Lock), component: SmartHomeDevices },
        Automations: hasDevices && hasHub && { ...topTab(automations, Auto), component: SmartHomeAutomations },
        Hub: hasHub && { ...topTab(hub, Hub), component: SmartHomeHub },
      })}
    </Navigator>
  )
}

/** Until the devices have been read it isn't known what the unit has, and a link may already lead to their scenes. */
function useMayHaveDevices() {
  const hasAnyDevice = useHasAnyDevice()
  const { data: isRead = false } = useUnitDevicesQuery({ select: () => true })
  return hasAnyDevice || !isRead
}
