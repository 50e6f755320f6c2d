import type { DeviceRecord } from '@habitra/device-kit'
import { convertEffectsToAttributes, type DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { firstColor, type Scene, type SceneBody } from '../../utils/scenes'

export interface SceneDeviceOutcome {
  device: DeviceRecord
  attributes: DeviceAttributeValues
}

/** A scene while it is made or changed. */
export interface SceneDraft extends Omit<SceneBody, 'device_states'> {
  /** Absent while the scene is new. */
  id?: number
  /** One entry for each device. */
  devices: SceneDeviceOutcome[]
}

export const emptyScene: SceneDraft = { name: '', icon: 'sun', color: firstColor, devices: [] }

export type SceneAction =
  | { type: 'SET_NAME'; name: string }
  | { type: 'SET_ICON'; icon: string }
  | { type: 'SET_COLOR'; color: string }
  | ({ type: 'ADD_DEVICE_OUTCOME' } & SceneDeviceOutcome)
  | { type: 'REMOVE_DEVICE_OUTCOMES'; deviceId: number }
  | { type: 'RESET_SCENE' }
  | { type: 'ADD_SCENE_FROM_API'; scene: Scene; devices: readonly DeviceRecord[] }

export function sceneReducer(draft: SceneDraft, action: SceneAction): SceneDraft {
  switch (action.type) {
    case 'SET_NAME':
      return { ...draft, name: action.name }
    case 'SET_ICON':
      return { ...draft, icon: action.icon }
    case 'SET_COLOR':
      return { ...draft, color: action.color }
    case 'ADD_DEVICE_OUTCOME': {
      const { device, attributes } = action
      const isKnown = draft.devices.some((outcome) => outcome.device.id === device.id)
      const devices = draft.devices.map((outcome) =>
        outcome.device.id === device.id ? { device, attributes } : outcome,
      )
      return { ...draft, devices: isKnown ? devices : [...devices, { device, attributes }] }
    }
    case 'REMOVE_DEVICE_OUTCOMES':
      return { ...draft, devices: draft.devices.filter(({ device }) => device.id !== action.deviceId) }
    case 'RESET_SCENE':
      return emptyScene
    case 'ADD_SCENE_FROM_API': {
      const { id, name, icon, color, device_states } = action.scene
      return { id, name, icon, color, devices: toOutcomes(device_states, action.devices) }
    }
  }
}

/** In the order of the devices' ids, without those that the list of devices lacks. */
function toOutcomes(states: Scene['device_states'], devices: readonly DeviceRecord[]): SceneDeviceOutcome[] {
  return devices
    .flatMap((device) => {
      const own = states.filter(({ device_id }) => device_id === device.id)
      return own.length > 0 ? { device, attributes: convertEffectsToAttributes(own) } : []
    })
    .sort((a, b) => a.device.id - b.device.id)
}
