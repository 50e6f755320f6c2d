import type { DeviceActionItem } from '@habitra/device-kit'
import { useNavigation } from '@react-navigation/native'
import { getRingActivityFeedEvent, getRingLiveViewEvent, logEvent } from '../../utils/analytics'
import type { RingDevice } from '../../utils/ring'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

export interface RingDeviceActionProps {
  device: RingDevice
  /** The screen's name in analytics. */
  uiElement: string
}

export function useRingDeviceActions({ device: { id }, uiElement }: RingDeviceActionProps) {
  const { navigate } = useNavigation()
  const actions: DeviceActionItem[] = [
    {
      label: localeStrings.live_view,
      onPress: () => {
        logEvent(getRingLiveViewEvent(uiElement))
        navigate('LiveView', { deviceId: id })
      },
    },
    {
      label: common.localeStrings.activity_feed_label,
      onPress: () => {
        logEvent(getRingActivityFeedEvent(uiElement))
        navigate('RingDeviceActivityFeed', { id })
      },
    },
  ]
  return { actions }
}
