import { toDevice } from '@habitra/device-kit/fixtures'
import type { Scene } from '../../utils/scenes'
import { emptyScene, sceneReducer } from './sceneReducer'

const [lamp, lock] = [
  toDevice('switch_multilevel', { level: '0' }, { id: 3 }),
  toDevice('entry_control', { locked: 'true' }, { id: 9 }),
]
const state = (device_id: number, attribute: string, target_state: string) => ({
  device_id,
  attribute,
  target_state,
  device_name: '',
  device_type: '',
})
const scene: Scene = {
  id: 1,
  name: 'Good Night',
  icon: 'moon',
  color: '#000000',
  device_states: [state(9, 'locked', 'true'), state(3, 'level', '050'), state(4, 'on', 'true')],
}

test('a stored scene opens with the devices that the unit has, and a device is set once', () => {
  const opened = sceneReducer(emptyScene, { type: 'ADD_SCENE_FROM_API', scene, devices: [lock, lamp] })
  expect(opened.devices).toEqual([
    { device: lamp, attributes: { level: 50 } },
    { device: lock, attributes: { locked: true } },
  ])
  const changed = sceneReducer(opened, { type: 'ADD_DEVICE_OUTCOME', device: lamp, attributes: { level: 0 } })
  expect(changed.devices.map(({ attributes }) => attributes)).toEqual([{ level: 0 }, { locked: true }])
  expect(sceneReducer(changed, { type: 'REMOVE_DEVICE_OUTCOMES', deviceId: 3 }).devices).toHaveLength(1)
  expect(sceneReducer(changed, { type: 'RESET_SCENE' }).id).toBeUndefined()
})
