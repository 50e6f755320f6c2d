import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { useRef, useState } from 'react'
import { socketConnectedAtom } from '../../app/store/atoms/socket'
import type { NetworkRoutes, StackNavigation } from '../../components/navigation'
import { getHubQueryKey, useHubQuery } from '../../hooks/hubs'
import { returnTo } from '../../utils/returnTo'
import { WifiConnectingIllustration } from './illustrations'
import { NetworkPage } from './NetworkPage'
import { getWifiConnectionQueryKey, useWifiConnectionQuery } from './queries'
import { isHubOnWifi, judgeConnection, judgeHub } from './rules'
import { localeStrings } from './strings'
import { useReadEnd } from './useReadEnd'
import { useSetupError } from './useSetupError'

const READ_EVERY = 2000

/** Waits until the hub has joined the network, and then until the platform hears it there. */
export function WifiConnecting() {
  const { params } = useRoute<RouteProp<NetworkRoutes, 'WifiConnecting'>>()
  const { reset } = useNavigation<StackNavigation<NetworkRoutes, 'WifiConnecting'>>()
  const isFocused = useIsFocused()
  const fail = useFailure(params)
  const hasJoined = useHasJoined(params, fail)
  const looks = useRef(0)
  const isSocketConnected = useAtomValue(socketConnectedAtom)
  const isWaiting = isFocused && hasJoined
  const hub = useHubQuery(params.hubId, {
    enabled: isWaiting,
    // Otherwise the socket tells.
    refetchInterval: isSocketConnected && params.connectionId ? 60_000 : READ_EVERY,
  })

  // An older record may still show the network that the hub has left.
  useReadEnd(hub, isWaiting, ({ data }) => {
    // Alone in its stack: the way back would lead to this wait.
    const showSuccess = () => reset({ routes: [{ name: 'NetworkSuccess', params }] })
    if (params.connectionId) return isHubOnWifi(data) && showSuccess()
    const verdict = judgeHub(data, params.ssid, (looks.current += 1))
    if (verdict === 'successful') showSuccess()
    else if (verdict === 'failed') fail()
  })
  return (
    <NetworkPage title={localeStrings.connecting_to_network} isWaiting>
      <WifiConnectingIllustration width="100%" />
    </NetworkPage>
  )
}

/** A failure leads back to the networks. */
function useFailure({ hubId, scanId }: NetworkRoutes['WifiConnecting']) {
  const { dispatch } = useNavigation()
  const { showError } = useSetupError()
  return () => {
    showError(localeStrings.problem_connecting_network)
    dispatch(returnTo<NetworkRoutes>('WifiSelect', { hubId, scanId }))
  }
}

/** Without an id the hub alone can tell. */
function useHasJoined(params: NetworkRoutes['WifiConnecting'], fail: () => void) {
  const client = useQueryClient()
  const isFocused = useIsFocused()
  const [hasJoined, setJoined] = useState(!params.connectionId)
  const missedReads = useRef(0)
  const isWaiting = isFocused && !hasJoined
  const connection = useWifiConnectionQuery(params, { enabled: isWaiting, refetchInterval: READ_EVERY })

  useReadEnd(connection, isWaiting, (read) => {
    const verdict = judgeConnection(read, missedReads.current)
    if (verdict === 'missed') missedReads.current += 1
    if (verdict === 'missed' || verdict === 'running') return
    void client.cancelQueries({ queryKey: getWifiConnectionQueryKey(params) })
    if (verdict === 'successful') {
      setJoined(true)
      return void client.invalidateQueries({ queryKey: getHubQueryKey(params.hubId) })
    }
    fail()
  })
  return hasJoined
}
