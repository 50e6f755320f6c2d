import { getDeviceAttribute } from '@habitra/device-kit'
import { isEqual } from '@habitra/utils'
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { RouteParams } from '../../components/navigation'
import { useExecuteSceneMutation } from '../../hooks/scenes'
import { useErrorBanner, useMessageBanner } from '../../utils/banners'
import { getUnitDevices, letSceneFollow } from '../../utils/devices'
import { scenesApi, type Scene } from '../../utils/scenes'
import { common } from '../../utils/strings'
import { describeOutcome, writeSurely } from '../../utils/sureWrites'
import { briefly } from '../../utils/timeLimit'
import { useUnitId } from '../../utils/units'
import { localeStrings } from './strings'
import { watchDoors, type DoorTrouble } from './watchDoors'

export type Playing = 'running' | 'done' | 'failed'

/** Milliseconds from the success until the screen closes. */
const CLOSES_AFTER = 2000

/**
 * Plays the scene once, in the given unit or the current one, and closes the screen after a success. `outcomes` are the states
 * that the scene gives its devices.
 */
export function usePlaying(scene: Scene, { unitId: givenId, tappedAt }: Omit<RouteParams['ExecuteScene'], 'scene'>) {
  const currentUnitId = useUnitId()
  const unitId = givenId ?? currentUnitId
  const { mutateAsync: execute } = useExecuteSceneMutation(unitId, scene.id)
  const { addListener, goBack } = useNavigation()
  const isFocused = useIsFocused()
  const { showError, withdrawError } = useErrorBanner(`scene ${scene.id}`)
  const showMessage = useMessageBanner()
  const [state, setState] = useState<Playing>('running')
  const [failure, setFailure] = useState('')
  const [outcomes, setOutcomes] = useState(scene.device_states)

  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  // Closed already while it slides out: the screen is still drawn then, but nobody would see a failure on it.
  useEffect(() => addListener('beforeRemove', () => void (isOpen.current = false)), [addListener])

  const hasBegun = useRef(false)
  useEffect(() => {
    if (hasBegun.current) return
    hasBegun.current = true
    withdrawError()
    const askedAt = tappedAt ?? Date.now()
    const tellOfDoor = (name: string, trouble: DoorTrouble) => {
      const text = common.localeStrings.formatString(localeStrings[`${trouble}_door`], name)
      showMessage({ color: 'warning', text, dismissBelow: true })
    }
    const play = async (correct: (held: ReturnType<typeof toCommands>) => void) => {
      const otherUnitId = unitId === currentUnitId ? undefined : unitId
      let watch = watchDoors(scene, otherUnitId)
      const reading = readPlayed(scene, unitId).then((played) => {
        if (played === scene) return scene
        correct(toCommands(played))
        setOutcomes(played.device_states)
        watch = watchDoors(played, otherUnitId)
        return played
      })
      const attributes = toCommands(scene).flatMap((command) => command.attributes)
      await writeSurely({
        write: () => execute({ tappedAt: askedAt, attributes }),
        read: async () => (await isPlayed(await reading, unitId)) || undefined,
      })
      return watch
    }
    letSceneFollow(toCommands(scene), play).then(
      (watch) => {
        setState('done')
        watch(tellOfDoor)
      },
      (error: unknown) => {
        const text = describeOutcome(error, common.localeStrings.error_executing_scene)
        setState('failed')
        setFailure(text)
        // The open screen shows the failure itself. Whoever has closed it counts on a locked door, say.
        if (!isOpen.current) showError(text)
      },
    )
  })

  useEffect(() => {
    // Going back closes the uppermost screen, which a notification may have opened above this one.
    if (state !== 'done' || !isFocused) return
    const timer = setTimeout(goBack, CLOSES_AFTER)
    return () => clearTimeout(timer)
  }, [state, isFocused, goBack])
  return { state, failure, outcomes }
}

/** The scene as the platform plays it: another phone may have changed the scene since it was read here. */
async function readPlayed(scene: Scene, unitId: number | undefined) {
  const held = await briefly(scenesApi.getSceneByUnitAndSceneId({ unitId, sceneId: scene.id }))
  return held && !isEqual(held.device_states, scene.device_states) ? held : scene
}

/** Whether the devices show that the scene was played, for when the reply got lost. Devices that are offline don't count. */
async function isPlayed({ device_states }: Scene, unitId: number | undefined) {
  const devices = await getUnitDevices(unitId)
  const inReach = devices.filter(({ online }) => online !== false)
  const hasFollowed = device_states.flatMap(({ device_id, attribute, target_state }) => {
    const device = inReach.find(({ id }) => id === device_id)
    return device ? getDeviceAttribute(attribute, device.attributes) === target_state : []
  })
  return hasFollowed.length > 0 && hasFollowed.every(Boolean)
}

const toCommands = ({ device_states }: Scene) =>
  device_states.map(({ device_id, attribute, target_state }) => ({
    id: device_id,
    attributes: [{ name: attribute, state: target_state }],
  }))
