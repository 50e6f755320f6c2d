import type { DeviceRecord } from '@habitra/device-kit'
import { noOutcome, type AutomationRecord } from '../../utils/automations'
import type { DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { blankAutomation, type Automation } from './automation'
import {
  convertAttributeCausesToAutomationCauses,
  convertAttributeValuesToAutomationEvents,
  type AttributeCauses,
} from './converters'

interface DeviceOutcome {
  deviceId: number
  attributes: DeviceAttributeValues
}

interface Trigger extends AttributeCauses {
  deviceId: number
  /** Of the device, on the platform. */
  type: string
  deviceAttributes: DeviceRecord['attributes'] | undefined
}

export type AutomationAction =
  | { type: 'COPY_FROM_SERVER'; payload: { automation: AutomationRecord } }
  | { type: 'CLEAR' }
  | { type: 'SET_NAME'; payload: { name: string } }
  | { type: 'ADD_TRIGGER'; payload: Trigger }
  | { type: 'REMOVE_TRIGGER' }
  | { type: 'ADD_SCENE_OUTCOME'; payload: { sceneId: number } }
  | { type: 'REMOVE_SCENE_OUTCOME' }
  | { type: 'ADD_DEVICE_OUTCOME'; payload: DeviceOutcome }
  | { type: 'EDIT_DEVICE_OUTCOME'; payload: DeviceOutcome }
  | { type: 'REMOVE_DEVICE_OUTCOME'; payload: { deviceId: number } }
  | { type: 'MARK_AS_SAVED' }

/** An automation has one kind of outcome: another kind drops it. */
export function automationReducer(state: Automation, action: AutomationAction): Automation {
  const change = (changes: Partial<Automation>): Automation => ({ ...state, ...changes, hasUnsavedChanges: true })
  const effectsOfOthers = (deviceId: number) =>
    state.device_attribute_effects.filter(({ device_id }) => device_id !== deviceId)

  switch (action.type) {
    case 'COPY_FROM_SERVER':
      return { ...blankAutomation, ...action.payload.automation, hasUnsavedChanges: false }
    case 'CLEAR':
      return blankAutomation
    case 'SET_NAME':
      return change({ name: action.payload.name })
    case 'ADD_TRIGGER': {
      const { attributes, operators, deviceId, deviceAttributes, type } = action.payload
      return change({
        device_attribute_causes: convertAttributeCausesToAutomationCauses(
          attributes,
          operators,
          deviceId,
          deviceAttributes,
          type,
        ),
      })
    }
    case 'REMOVE_TRIGGER':
      return change({ device_attribute_causes: [] })
    case 'ADD_SCENE_OUTCOME':
      return change({ ...noOutcome, scene_effects: [{ scene_id: action.payload.sceneId }] })
    case 'REMOVE_SCENE_OUTCOME':
      return change({ scene_effects: [] })
    case 'ADD_DEVICE_OUTCOME':
      return change({
        ...noOutcome,
        device_attribute_effects: [...state.device_attribute_effects, ...toEffects(action.payload)],
      })
    case 'EDIT_DEVICE_OUTCOME':
      return change({
        device_attribute_effects: [...effectsOfOthers(action.payload.deviceId), ...toEffects(action.payload)],
      })
    case 'REMOVE_DEVICE_OUTCOME':
      return change({ device_attribute_effects: effectsOfOthers(action.payload.deviceId) })
    case 'MARK_AS_SAVED':
      return { ...state, hasUnsavedChanges: false }
    default:
      console.warn(`Unhandled action in automation reducer: ${(action satisfies never as { type: string }).type}`)
      return state
  }
}

const toEffects = ({ deviceId, attributes }: DeviceOutcome) =>
  convertAttributeValuesToAutomationEvents(deviceId, attributes)
