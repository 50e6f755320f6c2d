import { residents, units, type Platform } from '../../../local-platform'
import { hubApi } from '../hubs'
import { getProfile } from '../profile'
import { propertyApi } from '../property'
import { enterHome } from '../testHome'
import { residentPreferencesApi } from '../userPreferences/remote'
import { pauseAutomations, unitsApi } from './api'

const unitId = units.everything
let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.ana)
})

test('a unit without a property or a name stays, one without an id is left out', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const records = [{ id: 12, marketing_name: null, group: null }, { marketing_name: 'Apartment 13' }]
  platform.addFault({ on: 'GET /v3/units', times: 1, status: 200, body: { records, total_pages: 1, total_records: 2 } })
  const data = await unitsApi.getUnits()
  expect(data.records).toMatchObject([
    { id: 12, marketing_name: '12', group: { marketing_name: '', parking_enabled: false } },
  ])
  expect(warn).toHaveBeenCalledTimes(1)
})

test('a switch or a name of another type costs neither the home nor a screen', async () => {
  const unit = { 'records.0.intercom_chat_enabled': 'yes', 'records.0.group': [], 'records.0.organization': null }
  const wifi = { 'records.1.group.community_wifi': { ssid: {}, resident_psk: 12345678 } }
  platform.addFault({ on: 'GET /v3/units', times: 1, change: { ...unit, ...wifi } })
  const { records } = await unitsApi.getUnits()
  expect(records[0]).toMatchObject({ intercom_chat_enabled: true, organization: { uuid: '' } })
  expect(records[1]?.group.community_wifi).toEqual({ ssid: undefined, resident_psk: '12345678' })

  const detail = { 'data.marketing_name': {}, 'data.zip': 78701, 'data.ring_enabled': null }
  platform.addFault({ on: 'GET /v1/units/*', times: 1, change: detail })
  const { data } = await unitsApi.getUnit(unitId)
  expect(data).toMatchObject({ marketing_name: undefined, zip: '78701', ring_enabled: false })
  platform.addFault({ on: 'GET /v1/groups/31', times: 1, change: { 'data.marketing_name': {} } })
  expect(await propertyApi.getProperty(31)).toMatchObject({ marketing_name: undefined, resident_security: true })
  platform.addFault({ on: 'GET /v1/users/me', times: 1, change: { first_name: {}, last_name: 7 } })
  expect(await getProfile()).toMatchObject({ first_name: '', last_name: '7' })
  platform.addFault({ on: 'GET /v2/hubs/5204', times: 1, change: { connection_info: {} } })
  expect(await hubApi.getHub(5204)).toMatchObject({ connection_info: undefined, online: true })
})

test.each([
  ['the profile, without which the app asks to sign in', '/v1/users/me', { id: '7' }, getProfile, { id: 7 }],
  [
    'a hub, which would seem to be offline',
    '/v2/hubs/5204',
    { id: '5204', unit_id: '9' },
    () => hubApi.getHub(5204),
    { id: 5204, unit_id: 9 },
  ],
  ['a unit', '/v1/units/*', { 'data.id': '9' }, () => unitsApi.getUnit(unitId), { data: { id: 9 } }],
])('an id that comes as a text costs nobody %s', async (_what, path, change, read, expected) => {
  platform.addFault({ on: `GET ${path}`, times: 1, change })
  expect(await read()).toMatchObject(expected)
})

test('the activity is asked for with the filters that are set', async () => {
  const activity = platform.world.units.find(({ id }) => id === unitId)?.activity ?? []
  activity.push(...Array(9).fill(activity).flat())
  jest.spyOn(console, 'warn').mockImplementation()
  platform.addFault({ on: 'GET *activity', change: { 'records.0.inserted_at': null }, times: 1 })
  const data = await unitsApi.getDevicesActivity({ unitId, filters: { deviceIds: [] } })
  expect(data.records[0]).toEqual(expect.objectContaining({ time: expect.any(String), type: expect.any(String) }))
  await unitsApi.getDevicesActivity({ unitId, page: 2, filters: { deviceIds: [2001, 2002], category: 'lock' } })
  expect(platform.received({ on: 'GET *activity' }).map(({ query }) => query)).toEqual([
    { page: '1' },
    { page: '2', device_ids: '2001,2002', category: 'lock' },
  ])
})

test.each([
  ['a page of activity', () => unitsApi.getDevicesActivity({ unitId })],
  ['a unit', () => unitsApi.getUnit(unitId)],
  ['a hub, which would seem to be offline', () => hubApi.getHub(5204)],
  ['a profile', () => getProfile()],
  ['a layout, which would be stored empty', () => residentPreferencesApi.getUserPreferences(unitId)],
])('what is not %s is a failed read', async (_what, read) => {
  platform.addFault({ on: 'GET *', times: 1, status: 200, body: '<html>Sign in to this network</html>' })
  await expect(read()).rejects.toThrow()
})

test('without types all automations pause', async () => {
  await pauseAutomations({ enabled: true, unitId })
  expect(platform.received({ on: 'PUT *' }).map(({ body }) => body)).toEqual([{ enabled: true }])
})
