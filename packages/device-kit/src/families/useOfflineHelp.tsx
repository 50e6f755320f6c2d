import { useModalState } from '@habitra/hooks'
import { ChevronDown, ChevronUp } from '@habitra/icons'
import type { DeviceActionItem } from '../components/card/DeviceCardActions'
import { DeviceCardDetails } from '../components/card/DeviceCardDetails'
import { getDeviceText, type MergedDeviceLabels } from '../config/labels'
import type { DeviceRecord } from '../utils/records'

type Arguments = {
  device: DeviceRecord
  isOnline: boolean | null
  labels: MergedDeviceLabels
  troubleshoot?: (device: DeviceRecord) => void
}

/**
 * What a card offers in place of its commands while the device can't be reached: guided troubleshooting, and, if the
 * kind has any, help for using the device by hand. Nothing without troubleshooting.
 */
export function useOfflineHelp({ device, isOnline, labels, troubleshoot }: Arguments) {
  const { visible, onToggle } = useModalState()
  if (!troubleshoot || isOnline) return undefined

  const actions: DeviceActionItem[] = [
    { label: getDeviceText(labels.action, 'troubleshoot'), onPress: () => troubleshoot(device) },
  ]
  if (!labels.offline) return { actions }

  actions.push({
    label: getDeviceText(labels.action, 'useOffline'),
    labelColor: 'errorSecondary',
    iconRight: visible ? ChevronUp : ChevronDown,
    iconRightColor: 'errorSecondary',
    onPress: onToggle,
  })
  return { actions, details: <DeviceCardDetails.Offline deviceLabels={labels.offline} expanded={visible} /> }
}
