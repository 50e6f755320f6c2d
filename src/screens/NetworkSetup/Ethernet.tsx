import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import type { NetworkRoutes, StackNavigation } from '../../components/navigation'
import { getHubQueryKey, useHubQuery } from '../../hooks/hubs'
import { useUnitInfo } from '../../utils/units'
import { EthernetIllustration } from './illustrations'
import { NetworkPage } from './NetworkPage'
import { isHubOnEthernet } from './rules'
import { localeStrings } from './strings'
import { useReadEnd } from './useReadEnd'
import { useSetupError } from './useSetupError'

const MOST_FAILED_READS = 11

/** Waits until the resident has plugged the hub in. */
export function Ethernet() {
  const { params } = useRoute<RouteProp<NetworkRoutes, 'Ethernet'>>()
  const { goBack, reset } = useNavigation<StackNavigation<NetworkRoutes, 'Ethernet'>>()
  const client = useQueryClient()
  const { showError } = useSetupError()
  const { data: { hubId } = {} } = useUnitInfo()
  const isFocused = useIsFocused()
  const failedReads = useRef(0)
  const hub = useHubQuery(hubId, { enabled: isFocused && Boolean(hubId), refetchInterval: 2000 })
  const queryKey = getHubQueryKey(hubId)

  useReadEnd(hub, isFocused, ({ data, error }) => {
    if (isHubOnEthernet(data)) {
      void client.invalidateQueries({ queryKey })
      // Alone in its stack: the way back would lead to this wait.
      return reset({ routes: [{ name: 'NetworkSuccess', params }] })
    }
    if (!error) return
    failedReads.current += 1
    if (failedReads.current <= MOST_FAILED_READS) return
    void client.cancelQueries({ queryKey })
    showError(localeStrings.error_banner_title)
    goBack()
  })
  return (
    <NetworkPage title={localeStrings.connect_smart_home} text={localeStrings.ethernet_connect}>
      <EthernetIllustration />
    </NetworkPage>
  )
}
