import type { DeviceRecord } from '@habitra/device-kit'
import { useNavigation } from '@react-navigation/native'
import { analyticsEvent, logEvent } from '../../utils/analytics'
import { canTroubleshootDevice, findKind, getInitialTroubleshootScreen } from '../../utils/troubleshooting'
import { useOfflineBannerContext } from '../OfflineBanner'

/** Returns what a card offers while its device can't be reached: the tests, if there are any for it. */
export function useStartTroubleshooting(device: DeviceRecord) {
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { id, type, attributes } = device
  const start = () => {
    const screen = getInitialTroubleshootScreen({ ...device, online: false })
    navigate('SupportModal', { screen, params: { id, type, attributes } })
    logEvent(getStartEvent(findKind(type, attributes)))
  }
  return canTroubleshootDevice(device) ? () => unavailableOffline(start) : undefined
}

const getStartEvent = (kind = '') =>
  analyticsEvent(
    'device_troubleshooting',
    'User clicked Start Troubleshooting Button on Device Card',
    `Device Card - device_troubleshoot_${kind}`,
  )
