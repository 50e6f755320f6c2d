import type { DeviceRecord } from '@habitra/device-kit'
import { useNavigation } from '@react-navigation/native'
import { useAwayMode } from '../../../hooks/awayMode'
import { getDashboardDeviceWidget } from '../../../hooks/dashboardWidgets'
import {
  useUpdateWidgetVariantFeatureHighlights,
  useWidgetVariantFeatureHighlights,
} from '../../../hooks/widgetVariant'
import * as analytics from '../../../utils/analytics'
import { common } from '../../../utils/strings'
import { useDashboardOptions } from '../../DashboardWidgets'
import { useHubOfflineBannerContext } from '../../HubOffline'
import { returnTo } from '../../../utils/returnTo'
import { Menu, MenuHeader, MenuIcon, MenuSubHeader, type MenuOption } from '../../Menu'
import { useOfflineBannerContext } from '../../OfflineBanner'
import { getLocksToPowerCycle, useUnitHealth } from '../../PowerCycleBanner'
import type { LateMenuState } from '../useLateMenu'
import * as rules from './capabilities'
import { localeStrings } from './strings'

const { logEvent } = analytics

interface DeviceMenuProps extends LateMenuState {
  device: DeviceRecord
  /** The screen's name in analytics. */
  uiElement: string
}

/** All that a resident can do with a device beside using it. */
export default function DeviceMenu({ device, uiElement, ...menu }: DeviceMenuProps) {
  const { id, name, type, attributes, battery_powered, battery_level } = device
  const { navigate } = useNavigation()
  const rename = () => {
    navigate('DeviceName', { id, title: name, attributes, deviceType: type })
    logEvent(analytics.renameDeviceEventData)
  }
  const getDashboardOptions = useDashboardOptions()
  const dashboardOptions = getDashboardOptions(getDashboardDeviceWidget(id), {
    // Its last widget stays, so that the dashboard is never empty by accident.
    offersSingle: (isShown) => !isShown,
    onAdded: () => logEvent(analytics.getDeviceAddEvent(type)),
    onRemoved: () => logEvent(analytics.getDeviceRemoveEvent(type)),
    onManage: () => logEvent(analytics.getDashboardManageEvent(type)),
  })
  const options = [...useFeatureOptions(device, uiElement), ...dashboardOptions, useReportOption(id)]
  return (
    <Menu
      {...menu}
      header={(choose) => (
        <>
          <MenuHeader
            name={name}
            batteryLevel={battery_powered ? battery_level : undefined}
            onPress={() => choose(rename)}
          />
          {rules.getShouldHaveEditWidget(device) && <WidgetStyle uiElement={uiElement} choose={choose} />}
          {type === 'entry_control' && <Troubleshoot device={device} choose={choose} />}
        </>
      )}
      options={options}
    />
  )
}

interface HeaderActionProps {
  choose: (action: () => void) => void
}

function WidgetStyle({ uiElement, choose }: HeaderActionProps & { uiElement: string }) {
  const { navigate } = useNavigation()
  const { data: highlights } = useWidgetVariantFeatureHighlights()
  const { mutate: updateHighlights } = useUpdateWidgetVariantFeatureHighlights()
  const isNew = !highlights?.dismissedWidgetVariantThermostatCard
  const open = () => {
    navigate('MoreNavigator', { screen: 'WidgetAppearance', initial: true })
    if (isNew) updateHighlights({ dismissedWidgetVariantThermostatCard: true })
    logEvent(analytics.getKebabMenuEditWidgetEvent(uiElement))
  }
  return (
    <MenuSubHeader
      label={localeStrings.widget_style}
      icon={MenuIcon.Thermostat}
      hasUnreadDot={isNew}
      onPress={() => choose(open)}
    />
  )
}

/** Only while the platform suggests a power cycle for the lock. */
function Troubleshoot({ device, choose }: HeaderActionProps & { device: DeviceRecord }) {
  const { navigate } = useNavigation()
  const { data: health = {} } = useUnitHealth()
  if (!getLocksToPowerCycle(health).includes(device.id)) return null
  const { id, type, attributes } = device
  const open = () =>
    navigate('SupportModal', { screen: 'TroubleshootLockPowerCycle', params: { id, type, attributes } })
  return (
    <MenuSubHeader
      label={common.localeStrings.troubleshoot}
      icon={MenuIcon.Troubleshoot}
      hasUnreadDot
      onPress={() => choose(open)}
    />
  )
}

/** What leads to the device's own screens. */
function useFeatureOptions(device: DeviceRecord, uiElement: string): MenuOption[] {
  const { id, name, type, model = '' } = device
  const { navigate, dispatch } = useNavigation()
  const { unavailableHubOffline } = useHubOfflineBannerContext()
  const { configured } = useAwayMode()
  const { view_activity_label, schedule, manage_access, device_settings } = common.localeStrings

  const options: MenuOption[] = [
    {
      label: view_activity_label,
      StartAdornment: MenuIcon.Timer,
      onPress: () => {
        logEvent(analytics.viewActivityFeedEventData)
        navigate('DeviceActivityFeed', { id })
      },
    },
  ]
  const addForHub = (label: string, StartAdornment: MenuOption['StartAdornment'], open: () => void) =>
    options.push({ label, StartAdornment, onPress: () => unavailableHubOffline(open) })

  if (rules.getShouldHaveSchedule(device)) {
    addForHub(schedule, MenuIcon.Calendar, () => {
      logEvent(analytics.onPressScheduleEventData(rules.getDeviceTypeForAnalytics(type)))
      navigate('ScheduleList', { id, deviceName: name, deviceType: type }, { merge: true, pop: true })
    })
  }
  if (rules.getShouldHaveAwayMode(device)) {
    const { away_mode_configured, away_mode_configure } = localeStrings
    addForHub(configured ? away_mode_configured : away_mode_configure, MenuIcon.AwayMode, () => {
      logEvent(analytics.onPressEditStartAwayModeEvent(uiElement))
      navigate(configured ? 'AwayModeSettings' : 'AwayModeSettingsNotConfigured', { deviceId: id })
    })
  }
  if (rules.getShouldHaveAccess(device)) {
    addForHub(manage_access, MenuIcon.Key, () => {
      logEvent(analytics.onPressManageAccessEvent)
      dispatch(returnTo('TabNavigator', { screen: 'AccessNavigator' }))
    })
  }
  if (rules.getShouldHaveDeviceSettings(device)) {
    addForHub(device_settings, MenuIcon.Cog, () => {
      logEvent(analytics.onPressDeviceSettingsEvent)
      navigate('DeviceSettingsNavigator', { screen: 'DeviceSettings', params: { deviceId: id, deviceModel: model } })
    })
  }
  return options
}

function useReportOption(deviceId: number): MenuOption {
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const report = () => navigate('DeviceReportsNavigator', { screen: 'ReportDeviceIssue', params: { deviceId } })
  return {
    label: localeStrings.report_device_issue,
    StartAdornment: MenuIcon.ExclamationChat,
    onPress: () => unavailableOffline(report),
  }
}
