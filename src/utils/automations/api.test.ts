/*
 * Runs the automations API against a local platform and bends its replies with faults, to pin down
 * which records are completed, left out or reported as unreadable. One platform, entered in
 * beforeAll, serves all tests, so expected lists are built from a read made before the fault is
 * added. A fault's `times` equals the number of matching requests that follow in the test, which
 * keeps it from reaching the next one.
 */
import { residents, units, type Platform } from '../../../local-platform'
import { enterHome } from '../testHome'
import {
  createSchedule,
  deleteSchedule,
  getAutomation,
  getAutomations,
  getDeviceSchedules,
  getTriggeredAutomations,
  objectToDeviceAttributesStringTargets,
  outcomeKinds,
  patchSchedule,
} from '.'

const [THERMOSTAT, SWITCH] = [2002, 2003]
const unitId = units.everything
const schedule = {
  name: '',
  device_attribute_effects: objectToDeviceAttributesStringTargets(SWITCH, { on: true }),
  time_cause: { time: '18:30:00', repeat_on: ['Monday' as const] },
}

let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.ana)
})

test('a schedule is made, changed and removed among the automations', async () => {
  const before = await getAutomations(unitId)
  const { id: automationId } = await createSchedule({ unitId }, schedule)
  await patchSchedule({ unitId, automationId }, { ...schedule, name: 'Evening' })
  expect(await getAutomation({ unitId, automationId })).toMatchObject({
    name: 'Evening',
    device_attribute_effects: [{ device_id: SWITCH, attribute: 'on', target_state: 'true' }],
    time_cause: { time: '18:30:00' },
  })
  await deleteSchedule({ unitId, automationId })
  expect(await getAutomations(unitId)).toEqual(before)
})

test.each([
  ['an outcome that is none', { 'records.0.device_attribute_effects': [null] }],
  ['an outcome without its state', { 'records.0.device_attribute_effects.0.target_state': null }],
  ['an id that is none', { 'records.0.id': null }],
  ['a name that cannot be sorted', { 'records.0.name': 5 }],
  ['days that are no list', { 'records.0.time_cause': { time: '07:00:00', repeat_on: 'Monday' } }],
])('an automation with %s is left out, the others stay; nobody is told that there is none', async (_what, change) => {
  jest.spyOn(console, 'warn').mockImplementation()
  const [broken, ...others] = await getAutomations(unitId)
  expect(broken).toBeDefined()
  // getAutomations and getTriggeredAutomations each request the list once, so the fault applies
  // twice. Record 1 loses its time_cause as well, which is no reason to drop it: completed() fills
  // in an empty time and no days.
  platform.addFault({ on: 'GET *automations', times: 2, change: { ...change, 'records.1.time_cause': null } })
  const [untimed, ...rest] = others
  expect(await getAutomations(unitId)).toEqual([{ ...untimed, time_cause: { time: '', repeat_on: [] } }, ...rest])
  // With record 0 unread no triggered automation is left, and an empty list would be a false
  // answer.
  await expect(getTriggeredAutomations(unitId)).rejects.toThrow('none can be read')
})

test.each([
  ['outcome', 'device_attribute_effects.0.attribute'],
  ['days', 'time_cause.repeat_on'],
])('nobody is told that a device has no schedule when the %s of those it has cannot be read', async (_what, path) => {
  jest.spyOn(console, 'warn').mockImplementation()
  const records = await getAutomations(unitId)
  // Keeps the indexes of records with a time. If those were 1 and 2, the days row would null
  // `records.1.time_cause.repeat_on` and `records.2.time_cause.repeat_on`.
  const broken = records.flatMap(({ time_cause }, index) => (time_cause.time ? index : []))
  const change = Object.fromEntries(broken.map((index) => [`records.${index}.${path}`, null]))
  platform.addFault({ on: 'GET *automations', times: 2, change })
  await expect(getDeviceSchedules(unitId, THERMOSTAT)).rejects.toThrow('no schedule can be read')
  // The broken records still name their device, so the switch is known to have no schedule and
  // gets an empty list.
  expect(await getDeviceSchedules(unitId, SWITCH)).toEqual([])
})

test('automations and schedules without the lists that are empty in them are read all the same', async () => {
  const records = await getAutomations(unitId)
  // Missing triggers are filled in only for a record with a time, so the nulled list has to belong
  // to one.
  const index = records.findIndex(({ time_cause }) => time_cause.time)
  const change = { [`records.${index}.device_attribute_causes`]: null }
  const remove = records.flatMap((record, at) =>
    outcomeKinds.filter((kind) => record[kind].length === 0).map((kind) => `records.${at}.${kind}`),
  )
  platform.addFault({ on: 'GET *automations', times: 1, change, remove })
  expect(await getAutomations(unitId)).toEqual(records)
})

test('states that come as flags are read as their texts, and ids that come as texts as numbers', async () => {
  const [automation, ...others] = await getAutomations(unitId)
  const [cause, effect] = [automation?.device_attribute_causes[0], automation?.device_attribute_effects[0]]
  const change = {
    'records.0.id': String(automation?.id),
    'records.0.device_attribute_causes.0': { ...cause, device_id: String(cause?.device_id), value: false },
    'records.0.device_attribute_effects.0': { ...effect, device_id: String(effect?.device_id), target_state: true },
    'records.0.scene_effects': [{ scene_id: '701' }],
  }
  platform.addFault({ on: 'GET *automations', times: 1, change })
  // Apart from the scene effect the record equals the first read: the flags must come back as the
  // texts 'false' and 'true'.
  expect(await getAutomations(unitId)).toEqual([{ ...automation, scene_effects: [{ scene_id: 701 }] }, ...others])
})

test('a reply to a change that cannot be read counts as none', async () => {
  // The reply keeps its time but has no outcome left, so getLists() doesn't take the missing list
  // for an empty one and isReadable turns the record down.
  platform.addFault({ on: 'POST *automations', times: 1, change: { device_attribute_effects: null } })
  await expect(createSchedule({ unitId }, schedule)).rejects.toThrow('cannot be read')
})
