import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { RouteParams } from '../../components/navigation'
import { useExecuteSceneMutation } from '../../hooks/scenes'
import { useErrorBanner, useMessageBanner } from '../../utils/banners'
import { letSceneFollow } from '../../utils/devices'
import type { Scene } from '../../utils/scenes'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { localeStrings } from './strings'
import { watchDoors } from './watchDoors'

export type Playing = 'running' | 'done' | 'failed'

/** For the resident to see that it is done, in milliseconds. */
const FAREWELL = 2000

/** Plays the scene once, in the given unit or the current one, and closes the screen after a success. */
export function usePlaying(scene: Scene, { unitId, tappedAt }: Omit<RouteParams['ExecuteScene'], 'scene'>) {
  const currentUnitId = useUnitId()
  const { mutateAsync: execute } = useExecuteSceneMutation(unitId ?? currentUnitId, scene.id)
  const { goBack } = useNavigation()
  const isFocused = useIsFocused()
  const { showError, withdrawError } = useErrorBanner(`scene ${scene.id}`)
  const showMessage = useMessageBanner()
  const [state, setState] = useState<Playing>('running')

  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])

  const hasBegun = useRef(false)
  useEffect(() => {
    if (hasBegun.current) return
    hasBegun.current = true
    withdrawError()
    const askedAt = tappedAt ?? Date.now()
    const tellOfDoor = (name: string) => {
      const text = common.localeStrings.formatString(localeStrings.silent_door, name)
      showMessage({ color: 'warning', text, dismissBelow: true })
    }
    letSceneFollow(toCommands(scene), () => execute(askedAt)).then(
      () => {
        setState('done')
        watchDoors(scene, tellOfDoor)
      },
      () => {
        setState('failed')
        // Who has closed the screen counts on a locked door.
        if (!isOpen.current) showError(common.localeStrings.error_executing_scene)
      },
    )
  })

  useEffect(() => {
    // Going back closes the uppermost screen, which a notification may have opened above this one.
    if (state !== 'done' || !isFocused) return
    const timer = setTimeout(goBack, FAREWELL)
    return () => clearTimeout(timer)
  }, [state, isFocused, goBack])
  return state
}

const toCommands = ({ device_states }: Scene) =>
  device_states.map(({ device_id, attribute, target_state }) => ({
    id: device_id,
    attributes: [{ name: attribute, state: target_state }],
  }))
