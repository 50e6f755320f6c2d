import type { DeviceCommand } from '@habitra/device-kit'
import { toStartCase } from '@habitra/utils'
import type { AnalyticsEvent } from '../../utils/analytics'

interface DeviceBanner {
  level: 'error' | 'warning'
  /** The screen's name in analytics. */
  uiElement: string
  /** The last one given on that screen. */
  command?: DeviceCommand
}

const banners = {
  warning: { name: 'takingtoolong_banner', label: 'Timeout Banner' },
  error: { name: 'actionfailed_banner', label: 'Error Banner' },
}

/** The resident was told that a command is late or has failed. */
export function deviceBannerEvent({ level, uiElement, command }: DeviceBanner): AnalyticsEvent {
  const { name, label } = banners[level]
  return {
    name,
    description: `Resident pressed ${command?.device.type} - ${command?.attributes[0]?.name}`,
    uiElement: `${toStartCase(uiElement)} - ${label}`,
  }
}
