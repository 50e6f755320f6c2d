import { useOneAtATime } from '@habitra/hooks'
import { InformationSolid } from '@habitra/icons'
import { ActivityIndicator, Banner, BannerActions, BannerIcon, useTheme } from '@habitra/native-ui'
import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { parseISO } from 'date-fns'
import { useEffect, useEffectEvent } from 'react'
import type { SmartHomeTabRoutes } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useHubRebootMutation } from '../../hooks/hubs'
import { useFormatDate } from '../../hooks/language'
import { useFrontTime } from '../../hooks/useFrontTime'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { useClearHubRebootScheduled, useHubRebootScheduled, useSetHubRebootScheduled } from './scheduledReboot'
import { localeStrings } from './strings'

/** Announces a reboot of the hub, which the resident can have sooner. `rebootAt` is news of one (ISO 8601). */
export function HubRebootBanner({ rebootAt }: { rebootAt?: string }) {
  const { spacing } = useTheme()
  const { format } = useFormatDate()
  const { unavailableOffline } = useOfflineBannerContext()
  const unitId = useUnitId()
  const { mutateAsync: reboot, isPending } = useHubRebootMutation()
  const clear = useClearHubRebootScheduled()
  const date = useHubRebootScheduled()
  // A reboot that has begun meanwhile stays until the resident comes back to the page.
  const openedAt = useFrontTime()
  useKept(rebootAt)

  const rebootNow = useOneAtATime(true, async () => {
    try {
      await reboot({ unitId, minutesInFuture: 15 })
      clear()
    } catch {
      // The mutation has told the resident.
    }
  })
  if (!date || !(parseISO(date).getTime() > openedAt)) return null

  const { formatString, hub_reboot_required_title, hub_reboot_required_description, reboot_now } = localeStrings
  const actions = [
    { label: reboot_now, onPress: () => unavailableOffline(rebootNow) },
    { label: common.localeStrings.dismiss, onPress: clear },
  ]
  return (
    <Banner
      color="warning"
      border={false}
      title={hub_reboot_required_title}
      leftDetail={<BannerIcon icon={isPending ? ActivityIndicator : InformationSolid} />}
      bottomDetail={<BannerActions actions={actions} />}
      style={{ margin: spacing.lg, marginBottom: 0, zIndex: 1 }}
    >
      {formatString(hub_reboot_required_description, format(parseISO(date), "E PP' at 'h:mm a"))}
    </Banner>
  )
}

/** Stores the news, which the page then forgets: opened again, it would bring back what was dismissed. */
function useKept(rebootAt: string | undefined) {
  const { setParams } = useNavigation<NavigationProp<SmartHomeTabRoutes, 'Hub'>>()
  const keep = useSetHubRebootScheduled()
  const onNews = useEffectEvent(async (date: string) => {
    try {
      await keep(date)
      setParams({ rebootDate: undefined })
    } catch {
      // The phone stores nothing: the page goes on without the news.
    }
  })
  useEffect(() => {
    if (rebootAt) void onNews(rebootAt)
  }, [rebootAt])
}
