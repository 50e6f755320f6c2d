import { Phone, VolumeHigh, VolumeMute } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenStaysOn } from '../../bridges/awake'
import { CallPicture } from '../../bridges/liveCall'
import { CallButton, callTexts, HangUpButton } from '../../components/CallButton'
import type { RouteParams } from '../../components/navigation'
import { PictureTitle } from '../../components/PictureClose'
import { Loading } from '../../components/SendingCover'
import { useFootHeight } from '../../hooks/useBannerInsets'
import { getNewsOf } from '../../hooks/notifications'
import { useMarkResidentNotificationsRead } from '../../hooks/residentNotifications'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import { useErrorBanner } from '../../utils/banners'
import { useAppState } from '../../utils/startUp'
import { useUnitId } from '../../utils/units'
import { localeStrings } from './strings'
import { useLandscape } from './useLandscape'
import { useRingLiveView } from './useRingLiveView'

/** What a camera sees now. A ring at another camera switches to that camera. */
export function LiveViewScreen() {
  const { deviceId } = useRoute<RouteProp<RouteParams, 'LiveView'>>().params
  useLandscape()
  return <LiveView key={deviceId} deviceId={deviceId} />
}

/** The camera's picture, with buttons to listen and to talk. Opening it marks the camera's notifications as read. */
function LiveView({ deviceId }: RouteParams['LiveView']) {
  const unitId = useUnitId()
  const leave = useCloseScreen()
  const isInFront = useIsFocused()
  const { error, isLoading, remoteStream, localStream, readyToReceiveUserInput } = useRingLiveView({ deviceId })
  const isAway = useAppState() === 'background'
  const speaker = useSoundSwitch(remoteStream, { isInView: isInFront, comesBack: true })
  // Off once the resident leaves the app: on the return they might not remember that the microphone was on.
  const microphone = useSoundSwitch(localStream, { isInView: isInFront && !isAway, comesBack: false })
  useMarkResidentNotificationsRead(
    {
      unit_id: unitId ? [unitId] : [],
      event_type: getNewsOf('LiveView'),
      custom_data: { device_id: [deviceId] },
    },
    { enabled: Boolean(unitId && deviceId) },
  )
  useLeaveOnFailure(error)

  return (
    <View style={{ flex: 1, backgroundColor: 'black' }}>
      {isInFront && <ScreenStaysOn />}
      <PictureTitle>{localeStrings.liveview}</PictureTitle>
      {isLoading && <LiveViewLoading />}
      {remoteStream && (
        <CallPicture stream={remoteStream} label={localeStrings.liveview} muted={!speaker.isOn || !isInFront} />
      )}
      <Controls onLeave={leave} {...(readyToReceiveUserInput && { speaker, microphone })} />
    </View>
  )
}

const LiveViewLoading = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Loading size={64} color="white" />
  </View>
)

function useLeaveOnFailure(error: string | null) {
  const { goBack } = useNavigation()
  const { showError, withdrawError } = useErrorBanner('live view')
  const forgetLastTry = useEffectEvent(withdrawError)
  useEffect(() => forgetLastTry(), [])
  const leave = useEffectEvent((failure: string) => {
    const { enable_mic_permissions, error_liveview } = localeStrings
    showError(failure.toLowerCase().includes('permission denied') ? enable_mic_permissions : error_liveview)
    goBack()
  })
  // Going back closes the uppermost screen, which may be another screen above this one.
  const isFocused = useIsFocused()
  useEffect(() => {
    if (error !== null && isFocused) leave(error)
  }, [error, isFocused])
}

interface SoundSwitch {
  isOn: boolean
  toggle: () => void
}

interface Hearing {
  isInView: boolean
  /** Whether the sound comes on again by itself after another screen or another call. */
  comesBack: boolean
}

/** A switch for the sound of a stream. The sound starts switched off, and is silent while the stream is out of view. */
function useSoundSwitch(stream: MediaStream | null, { isInView, comesBack }: Hearing): SoundSwitch {
  const [isWanted, setIsWanted] = useState(false)
  if (isWanted && !comesBack && !(stream && isInView)) setIsWanted(false)
  const isOn = stream !== null && isWanted
  // After each drawing: the sound can come later than the picture.
  useEffect(() => stream?.getAudioTracks().forEach((track) => (track.enabled = isOn && isInView)))
  const toggle = () => {
    if (stream?.getAudioTracks().length) setIsWanted(!isOn)
  }
  return { isOn, toggle }
}

interface ControlsProps {
  onLeave: () => void
  speaker?: SoundSwitch
  microphone?: SoundSwitch
}

function Controls({ onLeave, speaker, microphone }: ControlsProps) {
  const { colors } = useTheme()
  const { bottom, left, right } = useSafeAreaInsets()
  useFootHeight(useIsFocused() ? bottom + 60 : 0)
  return (
    <>
      <View style={{ position: 'absolute', bottom: bottom + 4, left: left + 4, flexDirection: 'row', gap: 8 }}>
        <HangUpButton onPress={onLeave} />
        {microphone && (
          <CallButton
            aria-label={localeStrings.talk}
            aria-pressed={microphone.isOn}
            icon={Phone}
            color={microphone.isOn ? 'white' : colors.success}
            iconColor={microphone.isOn ? 'black' : 'white'}
            onPress={microphone.toggle}
          />
        )}
      </View>
      {speaker && (
        <CallButton
          aria-label={callTexts.speaker}
          aria-pressed={speaker.isOn}
          icon={speaker.isOn ? VolumeHigh : VolumeMute}
          color="white"
          iconColor="black"
          style={{ position: 'absolute', bottom: bottom + 4, right: right + 4 }}
          onPress={speaker.toggle}
        />
      )}
    </>
  )
}
