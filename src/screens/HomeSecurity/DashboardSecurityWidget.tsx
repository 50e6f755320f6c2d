import { DeviceAlarmBadge } from '@habitra/device-kit'
import { Chip } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { DashboardPictureWidget, useWidgetMenu } from '../../components/DashboardWidgets'
import { useHubOfflineBannerContext } from '../../components/HubOffline'
import { MenuIcon } from '../../components/Menu'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { common } from '../../utils/strings'
import { SecuritySystem, type SecuritySystemRecord } from './api'
import { useIsSecurityChanging, useSecurityCommand } from './queries'
import { ShieldCogIcon } from './ShieldCogIcon'
import { localeStrings } from './strings'

/** How the home is secured, and the button that changes it. */
export function DashboardSecurityWidget({ securitySystemData }: { securitySystemData?: SecuritySystemRecord | null }) {
  const system = securitySystemData ? new SecuritySystem(securitySystemData) : undefined
  const actions = useGetSecurityWidgetActions(system)
  const isChanging = useIsSecurityChanging()
  return (
    <DashboardPictureWidget
      picture={
        system?.enabled ? (
          <DeviceAlarmBadge status={isChanging ? 'loading' : system.status} size={64} fillContainer />
        ) : (
          <ShieldCogIcon size={64} />
        )
      }
      title={common.localeStrings.home_security}
      options={useSecurityMenu()}
      actions={actions}
    >
      <Chip variation="outlined" color={getStatusColor(system)} style={{ alignSelf: 'flex-start' }}>
        {getSecurityWidgetSubtitle(system)}
      </Chip>
    </DashboardPictureWidget>
  )
}

/** Of the widget, whether or not the system can be read. */
export function useSecurityMenu() {
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { home_security } = useWidgetMenu()
  const openSettings = () => unavailableOffline(() => navigate('SecuritySettings'))
  return [
    { label: localeStrings.settings, StartAdornment: MenuIcon.ShieldCog, onPress: openSettings },
    ...home_security,
  ]
}

const statusColors = { armed: 'success', disarmed: 'primary', triggered: 'error' } as const

const getStatusColor = (system: SecuritySystem | undefined) => (system && statusColors[system.status]) ?? 'info'

export function getSecurityWidgetSubtitle(system: SecuritySystem | undefined) {
  const text = system?.enabled ? common.localeStrings[system.status] : undefined
  return text ?? localeStrings.setup_home_security
}

/** One action in every case. Here the home is armed also with a door open. */
function useGetSecurityWidgetActions(system: SecuritySystem | undefined) {
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { unavailableHubOffline } = useHubOfflineBannerContext()
  const send = useSecurityCommand()
  const tell = (status: 'armed' | 'disarmed', failed: string) => () =>
    unavailableOffline(() => unavailableHubOffline(() => send({ status }, failed)))

  const texts = localeStrings
  const disarm = { label: texts.tap_to_disarm, onPress: tell('disarmed', texts.error_disarming_system) }
  const arm = { label: texts.tap_to_arm, onPress: tell('armed', texts.error_arming_system) }
  const setUp = { label: texts.tap_to_enable_security, onPress: () => navigate('SecuritySettings') }
  const byStatus = { armed: disarm, disarmed: arm, triggered: disarm }
  return [(system?.enabled && byStatus[system.status]) || setUp]
}
