import { useOneAtATime } from '@habitra/hooks'
import { Thermometer } from '@habitra/icons'
import { Banner, BannerActions, BannerIcon, useTheme } from '@habitra/native-ui'
import { useUnitDevicesQuery } from '../../hooks/devices'
import {
  useListResidentNotificationsQuery,
  useUpdateResidentNotificationsMutation,
} from '../../hooks/residentNotifications'
import { useOnAppToForeground } from '../../hooks/useOnAppToForeground'
import { useErrorBanner } from '../../utils/banners'
import type { ResidentNotification } from '../../utils/residentNotifications'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { localeStrings } from './strings'

/** Says that somebody has ended away mode at a thermostat, until the resident has read it or sets the mode again. */
export function AwayModeDisabledBanner() {
  const { spacing } = useTheme()
  const [latest] = useLatestAwayModeNotifications()
  const isShown = useShouldShowAwayModeDisabledBanner(latest)
  const { markLatestAsRead } = useMarkAwayModeNotificationAsRead(latest)
  if (!isShown) return null
  return (
    <Banner
      color="info"
      border={false}
      leftDetail={<BannerIcon icon={Thermometer} />}
      bottomDetail={<BannerActions actions={[{ label: common.localeStrings.dismiss, onPress: markLatestAsRead }]} />}
      style={{ marginBottom: spacing.xs }}
    >
      {localeStrings.away_mode_overridden}
    </Banner>
  )
}

/** Only the latest counts: an older one is outdated, read or not. */
function useShouldShowAwayModeDisabledBanner(latest: ResidentNotification | undefined) {
  const arePaused = useThermostatsArePaused()
  return latest && !latest.read_at && !arePaused
}

const useThermostatsArePaused = () =>
  useUnitDevicesQuery({ select: (devices) => devices.some(({ type, paused }) => type === 'thermostat' && paused) }).data

/** The latest comes first. */
function useLatestAwayModeNotifications() {
  const { data, onRefresh } = useAwayModeNotifications()
  useOnAppToForeground(() => void onRefresh())
  return data.filter(isByHand)
}

/** Nobody, no scene and no automation is named as its cause. */
const isByHand = ({ custom_data }: ResidentNotification) =>
  custom_data?.device_type === 'thermostat' && custom_data.caused_by === null

function useAwayModeNotifications() {
  const unitId = useUnitId()
  return useListResidentNotificationsQuery(
    { event_type: ['away_mode_disabled'], unit_id: unitId ? [unitId] : undefined },
    { enabled: Boolean(unitId) },
  )
}

function useMarkAwayModeNotificationAsRead(notification: ResidentNotification | undefined) {
  const { mutateAsync: markRead } = useUpdateResidentNotificationsMutation()
  const { showError, withdrawError } = useErrorBanner('notifications')
  const markLatestAsRead = useOneAtATime(true, async () => {
    if (!notification) return
    withdrawError()
    try {
      await markRead({ ids: [notification.id] })
    } catch {
      showError()
    }
  })
  return { markLatestAsRead }
}
