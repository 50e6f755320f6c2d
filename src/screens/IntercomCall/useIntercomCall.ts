import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { crashReporting } from '../../bridges/crashReporting'
import { microphonePermission, permissions } from '../../bridges/permissions'
import type { RoomCall } from '../../bridges/videoRoom'
import { Vibration } from 'react-native'
import { useIsBelowCall } from '../../hooks/useIsBelowCall'
import { useErrorBanner } from '../../utils/banners'
import { settings } from '../../utils/settings'
import { useAppState } from '../../utils/startUp'
import { localeStrings } from './strings'

/** A call with whoever rings at the building's door. It lasts as long as the screen, and the screen as long as it. */
export function useIntercomCall({ token, roomName }: { token: string; roomName: string }) {
  const { goBack } = useNavigation()
  const isFocused = useIsFocused()
  const { showError, withdrawError } = useErrorBanner('intercom')
  const room = useRef<RoomCall>(null)
  const [status, setStatus] = useState<'connecting' | 'connected' | 'ended'>('connecting')
  const [isLineUp, setIsLineUp] = useState(true)
  const [hasPicture, setHasPicture] = useState(false)
  const [isAlone, setIsAlone] = useState(false)
  const [microphoneOn, setMicrophoneOn] = useState(true)
  const [speakerOn, setSpeakerOn] = useState(true)

  /** The room tells of its end, too, sooner than the screen is drawn again. */
  const hasEnded = useRef(false)
  const hangUp = () => {
    hasEnded.current = true
    setStatus('ended')
  }
  const isOver = status === 'ended'
  // A visitor who rings later is answered above this call, which gives way.
  if (useIsBelowCall() && !isOver) setStatus('ended')
  useEffect(() => {
    if (!isOver) return
    hasEnded.current = true
    room.current?.disconnect()
  }, [isOver])
  const fail = (error: unknown) => {
    const { enable_mic_permissions, intercom_call_error } = localeStrings
    showError(String(error).includes('permission denied') ? enable_mic_permissions : intercom_call_error)
    hangUp()
  }

  /** An iPhone lets the call come about without the microphone that its owner has refused, in silence. */
  const tellIfUnheard = async () => {
    const isRefused = (await permissions.check(microphonePermission)) === 'blocked'
    if (isRefused && !hasEnded.current) showError(localeStrings.nobody_hears)
  }

  const connect = useEffectEvent(async () => {
    withdrawError()
    await room.current?.connect({ token, roomName, serviceUrl: settings.videoRoomUrl }).catch(fail)
  })
  const giveUp = useEffectEvent(() => {
    if (status === 'connecting') fail(new Error('The call has not come about.'))
  })
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    // Whoever thinks about the microphone has not been kept waiting.
    void connect().then(() => {
      if (!hasEnded.current) timer = setTimeout(giveUp, 30_000)
    })
    return () => {
      hasEnded.current = true
      clearTimeout(timer)
    }
  }, [])

  // Going back from below another screen would close that one.
  const leaves = isOver && isFocused
  useEffect(() => {
    if (leaves) goBack()
  }, [leaves, goBack])

  // Nobody is heard who has opened another screen above this one, or put the phone away, and no longer sees that the
  // microphone is on.
  const isAway = useAppState() === 'background'
  const isInView = isFocused && !isAway
  const setMicrophone = useEffectEvent(() => room.current?.setMicrophone(microphoneOn && isInView))
  useEffect(() => void setMicrophone(), [isInView])

  return {
    /** For the room's view. */
    room: {
      ref: room,
      onConnected: (participants: number) => {
        if (hasEnded.current) return
        setIsAlone(participants < 2)
        setStatus('connected')
        tellIfUnheard().catch(crashReporting.captureException)
      },
      onDisconnected: (error: unknown) => {
        if (hasEnded.current) return
        console.log('RoomDidDisconnect ERROR: ', error)
        if (isAlone) hangUp()
        else fail(error)
      },
      onFailedToConnect: (error: unknown) => {
        if (hasEnded.current) return
        console.warn('FailToConnect ERROR: ', error)
        fail(error)
      },
      onPictureChange: setHasPicture,
      onParticipantLeft: hangUp,
      onLineChange: setIsLineUp,
    },
    isConnected: status === 'connected',
    /** Over a broken line the door would open later, perhaps for somebody else. */
    canUnlock: status === 'connected' && isLineUp,
    hasPicture,
    /** The visitor had gone before the resident answered. */
    isAlone: isAlone && status === 'connected',
    microphoneOn,
    speakerOn,
    toggleMicrophone: async () => setMicrophoneOn((await room.current?.setMicrophone(!microphoneOn)) ?? microphoneOn),
    toggleSpeaker: async () => setSpeakerOn((await room.current?.setSpeaker(!speakerOn)) ?? speakerOn),
    unlock: () => {
      room.current?.sendText('open')
      Vibration.vibrate(1000)
    },
    hangUp,
  }
}
