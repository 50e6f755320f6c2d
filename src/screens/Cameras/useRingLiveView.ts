import { useQuery } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'
import { openRoomAtom } from '../../app/store/atoms/openRoom'
import { useIsBelowCall } from '../../hooks/useIsBelowCall'
import { hardlyChanging } from '../../utils/queryClient'
import { getIceServers } from '../../utils/ring'
import { connectToRingDevice, COULD_NOT_START, type LiveViewSession } from './connectToRingDevice'

export const iceServerKeys = { all: ['ice-server'] }

const waiting: LiveViewSession = {
  isLoading: true,
  error: null,
  remoteStream: null,
  localStream: null,
  readyToReceiveUserInput: false,
}

/** Calls the camera for as long as the screen is there, and anew after a call at the door. */
export function useRingLiveView({ deviceId }: { deviceId: number }): LiveViewSession {
  const {
    data: iceServers,
    isError,
    isPaused,
  } = useQuery({
    queryKey: iceServerKeys.all,
    queryFn: getIceServers,
    // Others would have the camera called anew.
    ...hardlyChanging,
  })
  const [session, setSession] = useState(waiting)
  const givesWay = useGivesWay()
  useEffect(() => {
    if (!iceServers || givesWay) return undefined
    const onChange = (change: Partial<LiveViewSession>) => setSession((latest) => ({ ...latest, ...change }))
    try {
      const leave = connectToRingDevice({ iceServers, deviceId, onChange })
      return () => {
        leave()
        setSession(waiting)
      }
    } catch (error) {
      console.warn('The servers for the live view cannot be used', error)
      onChange({ error: COULD_NOT_START })
      return undefined
    }
  }, [iceServers, deviceId, givesWay])
  const cannotStart = !iceServers && (isError || isPaused)
  return cannotStart ? { ...session, error: COULD_NOT_START } : session
}

/**
 * Phones have sound for one call. What belongs to the one at the door closes a little later than its screen, and would take
 * the camera's sound along.
 */
function useGivesWay() {
  const isBelowCall = useIsBelowCall()
  const isRoomOpen = useAtomValue(openRoomAtom) !== null
  const [givesWay, setGivesWay] = useState(isBelowCall)
  if (isBelowCall && !givesWay) setGivesWay(true)
  if (!isBelowCall && !isRoomOpen && givesWay) setGivesWay(false)
  return givesWay
}
