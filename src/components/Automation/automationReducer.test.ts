import { toAttributes } from '@habitra/device-kit/fixtures'
import { objectToDeviceAttributes } from '../../utils/deviceEffects'
import type { DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { blankAutomation } from './automation'
import { automationReducer, type AutomationAction } from './automationReducer'
import { convertAutomationCausesToAttributeCauses, convertAutomationEventsToAttributeValues } from './converters'

const after = (...actions: AutomationAction[]) => actions.reduce(automationReducer, blankAutomation)

const [LAMP, LOCK] = [2004, 2001]
const dimmed: AutomationAction = { type: 'ADD_DEVICE_OUTCOME', payload: { deviceId: LAMP, attributes: { level: 40 } } }
const locked: AutomationAction = {
  type: 'ADD_DEVICE_OUTCOME',
  payload: { deviceId: LOCK, attributes: { locked: 'true' } },
}

test('a stored automation owes nothing to the one that was edited before', () => {
  const { time_cause: _, ...automation } = { ...blankAutomation, id: 801, name: 'Evening' }
  const edited = { ...blankAutomation, time_cause: { time: '08:00:00', repeat_on: [] } }
  const payload = { automation } as never
  expect(automationReducer(edited, { type: 'COPY_FROM_SERVER', payload })).toEqual({
    ...blankAutomation,
    id: 801,
    name: 'Evening',
    hasUnsavedChanges: false,
  })
})

test('an automation plays a scene or sets devices, whatever was chosen last', () => {
  const scene: AutomationAction = { type: 'ADD_SCENE_OUTCOME', payload: { sceneId: 701 } }
  expect(after(dimmed, locked, scene)).toMatchObject({
    device_attribute_effects: [],
    scene_effects: [{ scene_id: 701 }],
  })
  expect(after(scene, dimmed)).toMatchObject({
    device_attribute_effects: objectToDeviceAttributes(LAMP, { level: 40 }),
    scene_effects: [],
  })
})

test('a changed outcome replaces all of its device, and reads back as it was chosen', () => {
  const payload = { deviceId: LAMP, attributes: { level: '70' } }
  const { device_attribute_effects: effects } = after(dimmed, locked, { type: 'EDIT_DEVICE_OUTCOME', payload })
  expect(effects.map(({ target_state }) => target_state)).toEqual(['true', '70'])
  expect(convertAutomationEventsToAttributeValues(effects, LAMP)).toEqual({ level: 70 })
  expect(after(dimmed, { type: 'REMOVE_DEVICE_OUTCOME', payload }).device_attribute_effects).toEqual([])
})

test.each([
  ['a sensor sets off by its own attribute', 'sensor_notification', 'motion_binary', {}, ['motion_binary', '==']],
  ['a leak by none', 'sensor_notification', 'leak', {}, undefined],
  ['a comparison is kept', 'thermostat', 'current_temp', { current_temp: '>' }, ['current_temp', '>']],
] as const)('%s', (_why, type, attribute, operators, expected) => {
  const attributes: DeviceAttributeValues =
    type === 'thermostat' ? { current_temp: 70.7 } : { motion_binary: true, contact_broken: true }
  const deviceAttributes = toAttributes({ [attribute]: 'false' })
  const payload = { deviceId: 7, type, attributes, operators, deviceAttributes }
  const { device_attribute_causes: causes } = after({ type: 'ADD_TRIGGER', payload })
  expect(causes.map((cause) => [cause.attribute, cause.operator])).toEqual(expected ? [expected] : [])
  const read = convertAutomationCausesToAttributeCauses(causes, 7)
  expect(Object.values(read.attributes)).toEqual(expected ? [Object.values(attributes)[0]] : [])
})
