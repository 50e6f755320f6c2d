import type { AccessConfig, AccessLocations, UnitAccess } from '../../utils/unitAccess'
import { readableAccess } from '../../utils/unitAccess/readableAccess'
import type { UnitListEntry } from '../../utils/units'
import { getPersona } from './getPersona'
import * as rules from './rules'

/** Only what the rules read. */
const access = (resident: { pins?: string[][]; mobile?: [model: string, locations: string[]][] }, config?: object) =>
  ({
    resident: {
      pin_codes: (resident.pins ?? []).map((locations) => ({ locations })),
      mobile: (resident.mobile ?? []).map(([model, locations]) => ({ model, locations: locations as AccessLocations })),
    },
    config: config as AccessConfig,
  }) as UnitAccess

test.each<[string, Parameters<typeof access>[0], string[]]>([
  ['no way in at all', {}, ['NoSmartLock']],
  [
    'a Salto pass alone',
    { mobile: [['salto', ['unit', 'property', 'unit']]] },
    ['BLESaltoUnit', 'BLESaltoCommunity', 'MobileAccessOnly'],
  ],
  [
    'a pass beside a code',
    { mobile: [['wavelynx', ['property']]], pins: [['unit']] },
    ['BLEWavelynxCommunity', 'ZWavePIN'],
  ],
  ['a pass of another maker', { mobile: [['other', ['unit']]] }, ['MobileAccessOnly']],
  ['codes for the property', { pins: [['property']] }, ['PINCommunity']],
  ['codes for other places', { pins: [['garage']] }, []],
])('access: %s', (_why, resident, types) => {
  expect(rules.getAccessTypes(access(resident))).toEqual(types)
})

test.each([
  [
    'as their guests do',
    [{ id: 7, access: { pin_codes: [], mobile: [{ model: 'salto', locations: ['unit'] }] } }],
    'BLESaltoUnit',
  ],
  ['by the lock, without guests', [], 'ZWavePIN'],
])('residents whose own codes cannot be read get in %s', (_why, guests, type) => {
  for (const resident of [null, 'odd', { pin_codes: {} }, { pin_codes: [{ code: '4829' }] }]) {
    expect(rules.getAccessTypes(readableAccess({ resident, guests } as unknown as UnitAccess))).toEqual([type])
  }
})

test.each([
  ['the record is not there', undefined, []],
  ['it has no limits', access({}), ['NoGuestPassCreation']],
  [
    'a limit of 0 forbids, an absent one allows',
    access({}, { max_permanent_codes: 0, max_temporary_codes: 5, max_building_codes: 0 }),
    ['CreateTemporaryPass', 'CreateRecurringPass'],
  ],
])('guest passes when %s', (_why, record, expected) => {
  expect(rules.getAccessRules(record)).toEqual(expected)
})

const group = { community_wifi_enabled: true, rent_pay_enabled: true, rent_pay_url: '' }
const unit = (entry: object = {}) => ({ id: 1, group, ...entry }) as UnitListEntry

test('community Wi-Fi tells of enrolment only where the community has a network', () => {
  const wifi = { compound_psk_enabled: true, enrolled: true, marketing_enabled: false }
  const withWifi = unit({ group: { ...group, community_wifi: wifi } })
  expect(rules.getUnitCommunityWifiInfo(withWifi, withWifi.group.community_wifi)).toEqual([
    'CommunityWifiEnabled',
    'CompoundPSKEnabled',
    'CommunityWifiEnrolled',
  ])
  expect(rules.getUnitCommunityWifiInfo(unit())).toEqual(['CommunityWifiEnabled'])
  expect(rules.getUnitCommunityWifiInfo()).toEqual(['NoCommunityWifi'])
})

test('a persona holds together while its sources are missing or odd', () => {
  expect(getPersona({ units: [] })).toMatchObject({
    unitCount: 'SingleUnit',
    unitLockType: 'NoSmartLock',
    hasThermostat: false,
    hubStatus: 'HubUndefined',
    hubType: 'Unknown',
    hubConnection: 'None',
    communityIntegrationInfo: [],
    urgentRequest: undefined,
    hasRentPay: false,
  })
  const hub = { id: 1, unit_id: 1, model: 'kestrin', connection: 'wifi', online: false }
  const devices = ['sensor_alarm', 'sensor_alarm', 'siren', 'thermostat'].map((type) => ({ type }))
  expect(getPersona({ units: [unit(), unit()], unit: unit(), devices, hub })).toMatchObject({
    unitCount: 'MultiUnit',
    sensorTypes: ['SensorAlarm', 'SensorAlarm'],
    otherZWaveDeviceTypes: [],
    hasThermostat: true,
    hubStatus: 'HubOffline',
    hubType: 'Habitra_v3',
    hubConnection: 'Wifi',
    communityIntegrationInfo: ['NoCommunityIntegrations'],
    hasRentPay: false,
  })
})
