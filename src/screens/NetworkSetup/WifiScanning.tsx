/*
 * Holds a waiting picture while the hub searches, and reads the scan only once SCAN_TIME is over.
 * useWifiScanQuery then reads every ten seconds while the screen has focus, useReadEnd hands over
 * the reads that end, and judgeScan decides whether to stay or go on. A found list and a failure
 * both lead to WifiSelect with the same params; the failure also raises the error banner.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import type { NetworkRoutes, StackNavigation } from '../../components/navigation'
import { useTimedOut } from '../../hooks/useTimedOut'
import { SearchingWifiIllustration } from './illustrations'
import { NetworkPage } from './NetworkPage'
import { getWifiScanQueryKey, useWifiScanQuery } from './queries'
import { judgeScan } from './rules'
import { localeStrings } from './strings'
import { useReadEnd } from './useReadEnd'
import { useSetupError } from './useSetupError'

/** The hub takes about this long to look around, in milliseconds. */
const SCAN_TIME = 10_000

/** Waits until the hub has looked for networks. */
export function WifiScanning() {
  const { params } = useRoute<RouteProp<NetworkRoutes, 'WifiScanning'>>()
  const { replace } = useNavigation<StackNavigation<NetworkRoutes, 'WifiScanning'>>()
  const client = useQueryClient()
  const { showError } = useSetupError()
  const isFocused = useIsFocused()
  const isDue = useTimedOut(true, SCAN_TIME)
  // A ref, since nothing on the screen shows it and changing it needs no render.
  const wasUnclear = useRef(false)
  const scan = useWifiScanQuery(params, { enabled: isFocused && isDue, refetchInterval: SCAN_TIME })

  useReadEnd(scan, isFocused, (read) => {
    const verdict = judgeScan(read, wasUnclear.current)
    if (verdict === 'unclear') wasUnclear.current = true
    if (verdict === 'running' || verdict === 'unclear') return
    // WifiSelect uses the same query key, so a read still under way is dropped before that screen
    // takes over.
    void client.cancelQueries({ queryKey: getWifiScanQueryKey(params) })
    if (verdict === 'failed') showError(localeStrings.network_search_error_banner_title)
    replace('WifiSelect', params)
  })
  return (
    <NetworkPage title={localeStrings.searching_networks} isWaiting>
      <SearchingWifiIllustration width="100%" />
    </NetworkPage>
  )
}
