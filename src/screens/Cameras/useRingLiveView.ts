import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { hardlyChanging } from '../../utils/queryClient'
import { getIceServers } from '../../utils/ring'
import { connectToRingDevice, COULD_NOT_START, type LiveViewSession } from './connectToRingDevice'

export const iceServerKeys = { all: ['ice-server'] }

/** Calls the camera for as long as the screen is there. */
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
  const [session, setSession] = useState<LiveViewSession>({
    isLoading: true,
    error: null,
    remoteStream: null,
    localStream: null,
    readyToReceiveUserInput: false,
  })
  useEffect(() => {
    if (!iceServers) return undefined
    const onChange = (change: Partial<LiveViewSession>) => setSession((latest) => ({ ...latest, ...change }))
    try {
      return connectToRingDevice({ iceServers, deviceId, onChange })
    } catch (error) {
      console.warn('The servers for the live view cannot be used', error)
      onChange({ error: COULD_NOT_START })
      return undefined
    }
  }, [iceServers, deviceId])
  const cannotStart = !iceServers && (isError || isPaused)
  return cannotStart ? { ...session, error: COULD_NOT_START } : session
}
