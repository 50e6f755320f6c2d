import { VolumeHigh, VolumeMute, type IconComponent } from '@habitra/icons'
import { AlertDialog, Button, Typography, useTheme } from '@habitra/native-ui'
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenStaysOn } from '../../bridges/awake'
import { VideoRoom } from '../../bridges/videoRoom'
import { CallButton, callTexts, HangUpButton } from '../../components/CallButton'
import { KeptUnit } from '../../components/KeptUnit'
import type { RouteParams } from '../../components/navigation'
import { usePropertyQuery } from '../../hooks/property'
import { useFootHeight } from '../../hooks/useBannerInsets'
import { getNewsOf } from '../../hooks/notifications'
import { useMarkResidentNotificationsRead } from '../../hooks/residentNotifications'
import { useUnitQuery } from '../../hooks/units'
import { useUnitId } from '../../utils/units'
import { localeStrings } from './strings'
import { useIntercomCall } from './useIntercomCall'

/** Answers whoever rings at the building's door. Another call takes the place of this one. */
export function IntercomCall() {
  const { token, roomName } = useRoute<RouteProp<RouteParams, 'IntercomCall'>>().params
  return (
    <KeptUnit key={token}>
      <Call token={token} roomName={roomName} />
    </KeptUnit>
  )
}

function Call({ token, roomName }: RouteParams['IntercomCall']) {
  const { colors } = useTheme()
  const unitId = useUnitId()
  const { room, isConnected, hasPicture, isAlone, hangUp, ...controls } = useIntercomCall({ token, roomName })
  useMarkResidentNotificationsRead(
    { unit_id: unitId ? [unitId] : [], event_type: getNewsOf('IntercomCall'), custom_data: { token: [token] } },
    { enabled: Boolean(unitId && token) },
  )
  return (
    <View style={{ flex: 1, backgroundColor: colors.gray900 }}>
      {isConnected && <ScreenStaysOn />}
      <View style={[StyleSheet.absoluteFill, !isConnected && { opacity: 0 }]}>
        <VideoRoom {...room} label={localeStrings.visitor} />
      </View>
      {!(isConnected && hasPicture) && <Place />}
      <Controls {...controls} hangUp={hangUp} />
      <AlertDialog
        visible={isAlone}
        title="Caller has disconnected"
        description="No one is in the call"
        onClose={hangUp}
      />
    </View>
  )
}

/** Where somebody rings. */
function Place() {
  const { colors } = useTheme()
  const { data: unit } = useUnitQuery()
  const { data: property } = usePropertyQuery(unit?.data.group_id)
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 }}>
      <Typography variation="semibold.title.one" style={{ color: 'white' }}>
        Intercom
      </Typography>
      <Typography style={{ color: colors.gray400, textAlign: 'center' }}>{property?.marketing_name}</Typography>
    </View>
  )
}

type ControlsProps = Pick<
  ReturnType<typeof useIntercomCall>,
  'canUnlock' | 'microphoneOn' | 'speakerOn' | 'toggleMicrophone' | 'toggleSpeaker' | 'unlock' | 'hangUp'
>

function Controls({ canUnlock, hangUp, unlock, ...sound }: ControlsProps) {
  const { bottom } = useSafeAreaInsets()
  const isFocused = useIsFocused()
  useFootHeight(isFocused ? bottom + 175 : 0)
  return (
    <>
      {canUnlock && (
        <Button
          variation="plain"
          onLongPress={unlock}
          style={{
            ...column,
            bottom: bottom + 120,
            height: 55,
            borderRadius: 8,
            backgroundColor: 'white',
            outlineColor: 'white',
          }}
          textStyle={{ color: 'black' }}
        >
          Hold to Unlock
        </Button>
      )}
      <View style={{ ...column, bottom: bottom + 40, flexDirection: 'row', justifyContent: 'space-between' }}>
        <HangUpButton onPress={hangUp} />
        <SoundButton
          label={localeStrings.mute}
          icon={VolumeMute}
          isOn={!sound.microphoneOn}
          onPress={sound.toggleMicrophone}
        />
        <SoundButton label={callTexts.speaker} icon={VolumeHigh} isOn={sound.speakerOn} onPress={sound.toggleSpeaker} />
      </View>
    </>
  )
}

interface SoundButtonProps {
  label: string
  icon: IconComponent
  isOn: boolean
  onPress: () => void
}

const SoundButton = ({ label, icon, isOn, onPress }: SoundButtonProps) => (
  <CallButton
    variation="outlined"
    aria-label={label}
    aria-pressed={isOn}
    icon={icon}
    color={isOn ? 'white' : '#CCD1D866'}
    iconColor={isOn ? 'black' : 'white'}
    style={{ borderColor: 'white' }}
    onPress={onPress}
  />
)

const column = { position: 'absolute', left: '15%', width: '70%' } as const
