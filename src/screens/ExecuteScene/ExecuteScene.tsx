import type { DeviceRecord } from '@habitra/device-kit'
import { CheckCircleSolid, CloseCircleSolid } from '@habitra/icons'
import { ActivityIndicator, drawEach, Pill, Typography, useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FrostedGlassBackground } from '../../components/FrostedGlassBackground'
import type { RouteParams } from '../../components/navigation'
import { SceneIcon } from '../../components/Scenes'
import { Spoken } from '../../components/Spoken'
import { customFont } from '../../hooks/branding'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import { useTimedOut } from '../../hooks/useTimedOut'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import { getUnitDevices } from '../../utils/devices'
import { getInkOn } from '../../utils/scenes'
import { useReaderStart } from '../../utils/screenReader'
import { common, device } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { localeStrings } from './strings'
import { usePlaying, type Playing } from './usePlaying'
import { deviceStateAttributesToHumanReadableVerb } from './verbs'

/** Plays a scene as it opens, and closes once that is done. */
export function ExecuteScene() {
  const { params } = useRoute<RouteProp<Partial<RouteParams>, 'ExecuteScene'>>()
  // A shortcut can play the next scene while the last scene's screen is open.
  return params?.scene ? <PlayingScene key={params.tappedAt} {...params} scene={params.scene} /> : <NoSceneFound />
}

/** Milliseconds after which a scene that still waits for the platform says so. */
const PATIENCE = 10_000

function PlayingScene({ scene, ...asked }: RouteParams['ExecuteScene']) {
  const { spacing, rounding } = useTheme()
  const { state, failure, outcomes } = usePlaying(scene, asked)
  const lines = deviceStateAttributesToHumanReadableVerb(outcomes, useTemperatureScale())
  const offline = useOfflineDevices(asked.unitId)
  const isLate = useTimedOut(state === 'running', PATIENCE)
  const { playing_scene, setting_scene, formatString } = localeStrings
  const ink = getInkOn(scene.color)
  return (
    <>
      <Sheet color={scene.color}>
        <SceneIcon name={scene.icon} size={64} color={ink} />
        <Typography
          ref={useReaderStart()}
          role="heading"
          aria-level={1}
          variation="semibold.title.three"
          style={{ maxWidth: '100%', color: ink, textAlign: 'center', fontFamily: customFont('Rubik', '600') }}
        >
          {formatString(playing_scene, scene.name)}
        </Typography>
        <Typography role="status" style={{ color: ink, textAlign: 'center' }}>
          {state === 'failed' ? failure : isLate ? device.localeStrings.device_timeout_message : setting_scene}
        </Typography>
        <ScrollView
          showsVerticalScrollIndicator={false}
          style={{
            flexGrow: 0,
            flexShrink: 1,
            width: '100%',
            borderRadius: rounding.lg,
            // Darker behind white texts, lighter behind dark texts: the other way round they would be hard to read.
            backgroundColor: ink === '#FFFFFF' ? 'rgba(0, 0, 0, 0.15)' : 'rgba(255, 255, 255, 0.15)',
          }}
          contentContainerStyle={{ padding: spacing.md, gap: spacing.md }}
        >
          {drawEach(lines, ({ deviceId, ...line }) => (
            <ExecutingSceneItem
              key={deviceId}
              {...line}
              state={state}
              color={ink}
              isOffline={offline?.some(({ id }) => id === deviceId) ?? false}
            />
          ))}
        </ScrollView>
      </Sheet>
      <Spoken text={state === 'done' ? tellEnd(lines, offline) : ''} />
    </>
  )
}

/** For screen readers, what the marks beside the devices show: that the scene is done, and which devices were left out. */
function tellEnd(lines: { deviceId: number; deviceName: string }[], offline: DeviceRecord[] = []) {
  const leftOut = lines.filter(({ deviceId }) => offline.some(({ id }) => id === deviceId))
  const texts = leftOut.map(({ deviceName }) => `${deviceName}: ${device.localeStrings.offline}`)
  return [common.localeStrings.done_exclamation, ...texts].join(' ')
}

/** A shortcut may play a scene of another unit than the current one. */
function useOfflineDevices(unitId: number | undefined) {
  const isElsewhere = useUnitId() !== unitId && unitId !== undefined
  const here = useUnitDevicesQuery({ select: onlyOffline })
  const elsewhere = useQuery({
    queryKey: ['devicesElsewhere', unitId],
    queryFn: () => getUnitDevices(unitId),
    select: onlyOffline,
    enabled: isElsewhere,
  })
  return (isElsewhere ? elsewhere : here).data
}

const onlyOffline = (devices: DeviceRecord[]) => devices.filter(({ online }) => online === false)

interface ItemProps {
  deviceName: string
  verb: string
  state: Playing
  color: string
  isOffline: boolean
}

/** The platform reports a scene as done even if it couldn't reach a device: that device must not look done. */
function ExecutingSceneItem({ deviceName, verb, state, color, isOffline }: ItemProps) {
  const isLeftOut = isOffline && state === 'done'
  const Mark = state === 'failed' || isLeftOut ? CloseCircleSolid : CheckCircleSolid
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
      {state === 'running' ? <ActivityIndicator size={24} color={color} /> : <Mark size={24} color={color} />}
      <View style={{ flexShrink: 1 }}>
        <Typography variation="semibold.body.medium" style={{ color }}>
          {deviceName}
        </Typography>
        <Typography variation="semibold.caption.medium" style={{ color }}>
          {isLeftOut ? device.localeStrings.offline : verb}
        </Typography>
      </View>
    </View>
  )
}

const NoSceneFound = () => (
  <Sheet color="#000000">
    <Typography style={{ color: 'white', textAlign: 'center' }}>{localeStrings.cannot_execute_scene}</Typography>
  </Sheet>
)

function Sheet({ color, children }: { color: string; children: ReactNode }) {
  const close = useCloseScreen()
  const { top, bottom } = useSafeAreaInsets()
  const { spacing } = useTheme()
  const ink = getInkOn(color)
  return (
    <View style={{ flex: 1 }}>
      <FrostedGlassBackground modal backgroundColor={color} />
      <View
        style={{
          flex: 1,
          alignItems: 'center',
          gap: spacing.md,
          paddingTop: top + spacing.xxl,
          paddingBottom: bottom + spacing.md,
          paddingHorizontal: spacing.md,
        }}
      >
        {children}
        <Pill variation="outlined" borderColor={ink} textColor={ink} onPress={close} style={{ marginTop: 'auto' }}>
          {common.localeStrings.close}
        </Pill>
      </View>
    </View>
  )
}
