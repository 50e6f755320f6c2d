import { InformationSolid } from '@habitra/icons'
import { BannerActions, BannerIcon, useBanner, type BannerHandle } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import {
  useCommunityWifiEnabled,
  useHubIsOnline,
  useHubMobileConnection,
  useHubOnIOTWifi,
} from '../../../hooks/persona'
import { logEvent } from '../../../utils/analytics'
import { common } from '../../../utils/strings'
import { unstableConnectionBannerShown } from '../events'
import { localeStrings } from '../strings'
import { useUnstableHubCount, useUnstableHubMutation } from './unstableHubCount'

/** Who has dismissed it as often as this doesn't want to hear it again. */
const LIMIT = 3

/**
 * Asks to take a hub off its mobile connection, unless the community has a network for it. That is once while the dashboard
 * is there, as soon as nothing covers it.
 */
export function useUnstableHubBanner(isFree: boolean) {
  const hubIsOnline = useHubIsOnline()
  const isMobile = useHubMobileConnection()
  const hasCommunityNetwork = [useHubOnIOTWifi(), useCommunityWifiEnabled()].includes(true)
  const { data: count = LIMIT, isSuccess, isFetching } = useUnstableHubCount()
  const isDue = isFree && hubIsOnline && isMobile && !hasCommunityNetwork && isSuccess && !isFetching && count < LIMIT

  const shown = useRef<BannerHandle>(undefined)
  const show = useShowBanner(count)
  const showOnce = useEffectEvent(() => {
    if (shown.current !== undefined) return
    shown.current = show()
    logEvent(unstableConnectionBannerShown)
  })
  useEffect(() => {
    if (isDue) showOnce()
  }, [isDue])

  const { clear } = useBanner()
  const withdraw = useEffectEvent(() => {
    if (shown.current !== undefined) clear(shown.current)
  })
  // It goes once the hub has a better connection, and the next home has a hub of its own.
  useEffect(() => {
    if (isMobile) return () => withdraw()
  }, [isMobile])
}

function useShowBanner(count: number) {
  const { navigate } = useNavigation()
  const { add, clear } = useBanner()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutate: setCount } = useUnstableHubMutation()

  const connect = () => {
    clear()
    navigate('NetworkNavigator', { screen: 'NetworkSetup', params: { isModal: true } })
  }
  const dismiss = () => {
    clear()
    setCount(count + 1)
  }
  return () =>
    add({
      color: 'info',
      raised: true,
      border: false,
      children: localeStrings.hub_connection_unstable,
      leftDetail: <BannerIcon icon={InformationSolid} />,
      bottomDetail: (
        <BannerActions
          actions={[
            { label: localeStrings.connect, onPress: () => unavailableOffline(connect) },
            { label: common.localeStrings.dismiss, onPress: dismiss },
          ]}
        />
      ),
    })
}
