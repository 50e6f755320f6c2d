import { residents, units, type Platform } from '../../../local-platform'
import { enterHome } from '../testHome'
import {
  createSchedule,
  deleteSchedule,
  getAutomation,
  getAutomations,
  objectToDeviceAttributesStringTargets,
  updateAutomation,
} from '.'

const SWITCH = 2003
const unitId = units.everything

let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.ana)
})

test('a schedule is made, changed and removed among the automations', async () => {
  const before = await getAutomations(unitId)
  const schedule = await createSchedule(
    { unitId },
    {
      device_attribute_effects: objectToDeviceAttributesStringTargets(SWITCH, { on: true }),
      time_cause: { time: '18:30:00', repeat_on: ['Monday'] },
    },
  )
  const automationId = schedule.id
  await updateAutomation({ unitId, automationId, data: { name: 'Evening' } })
  expect(await getAutomation({ unitId, automationId })).toMatchObject({
    name: 'Evening',
    device_attribute_effects: [{ device_id: SWITCH, attribute: 'on', target_state: 'true' }],
    time_cause: { time: '18:30:00' },
  })
  await deleteSchedule({ unitId, automationId })
  expect(await getAutomations(unitId)).toEqual(before)
})

test('an automation with an outcome that is none is left out, the others stay', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const [broken, ...others] = await getAutomations(unitId)
  expect(broken).toBeDefined()
  platform.addFault({ on: 'GET *automations', times: 1, change: { 'records.0.device_attribute_effects': [null] } })
  expect(await getAutomations(unitId)).toEqual(others)
})
