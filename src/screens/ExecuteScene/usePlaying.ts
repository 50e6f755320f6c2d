import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useExecuteSceneMutation } from '../../hooks/scenes'
import { letSceneFollow } from '../../utils/devices'
import type { Scene } from '../../utils/scenes'
import { useUnitId } from '../../utils/units'

export type Playing = 'running' | 'done' | 'failed'

/** For the resident to see that it is done, in milliseconds. */
const FAREWELL = 2000

/** Plays the scene once, in the given unit or the current one, and closes the screen after a success. */
export function usePlaying(scene: Scene, givenUnitId?: number) {
  const currentUnitId = useUnitId()
  const { mutateAsync: execute } = useExecuteSceneMutation(givenUnitId ?? currentUnitId, scene.id)
  const { goBack } = useNavigation()
  const [state, setState] = useState<Playing>('running')

  const hasBegun = useRef(false)
  useEffect(() => {
    if (hasBegun.current) return
    hasBegun.current = true
    letSceneFollow(toCommands(scene))
      .then(() => execute())
      .then(
        () => setState('done'),
        () => setState('failed'),
      )
  })

  useEffect(() => {
    if (state !== 'done') return
    const timer = setTimeout(goBack, FAREWELL)
    return () => clearTimeout(timer)
  }, [state, goBack])
  return state
}

const toCommands = ({ device_states }: Scene) =>
  device_states.map(({ device_id, attribute, target_state }) => ({
    id: device_id,
    attributes: [{ name: attribute, state: target_state }],
  }))
