/*
 * Builds the data of a fresh world: the residents, three homes in one property, open invitations,
 * notifications and stored files. `seedApartment` is the entry point. It lays out the homes with
 * `createUnit`, whose defaults each home overrides in part, and then lets `fillLists` add scenes,
 * automations, activity and the like to the first home, but only in the full seed. Ids tie the
 * pieces together: automations, scenes, activity and door codes name devices by number, and
 * notifications name a package and a message from `community`. The contents come mostly from
 * functions, so a second call gets new arrays and new dates.
 */
import { newSecret } from '../oneTimeCode'
import type { AccessConfig } from '../sections/access'
import { deviceActivity } from '../sections/activity'
import { emptyAutomation, type Automation } from '../sections/automations'
import type { CommunityWifi } from '../sections/communityWifi'
import { withoutZone, type ResidentNotification } from '../sections/notifications'
import { sceneFrom } from '../sections/scenes'
import type { Property, Unit, UnitFeatures, UserPreferences } from '../sections/units'
import type { Invitation, Resident } from '../sections/users'
import { pinAccess, passAccess } from './access'
import { invitations, residents, units } from './accounts'
import * as community from './community'
import { daysAgo, hoursAgo } from './dates'
import { everythingDevices, manyDevices, manyKindsOfDevices } from './devices'
import { pushPreferences } from './pushPreferences'

/**
 * The picked fields must be given for each account; the rest of `Resident` is optional and
 * replaces the defaults of `createResident`.
 */
type Account = Pick<Resident, 'id' | 'email' | 'password' | 'first_name' | 'last_name' | 'unit_ids'> & Partial<Resident>

/**
 * The uuid follows from the id, so it is the same in each world: 101 ends in `000000000101`. The
 * account is spread last and its fields win, but only at the top level: whoever passes
 * `two_factor` must pass all of it, since nothing is merged into the default.
 */
export const createResident = (account: Account): Resident => ({
  uuid: `5b0e2c9a-4f1d-4c7e-9a31-${String(account.id).padStart(12, '0')}`,
  mobile_phone: '',
  user_needs_to_accept_tos: false,
  two_factor: { enabled: false, secret: newSecret(), recovery_codes: [] },
  preferences: { intercom_communication_type: 'video', push_preferences: pushPreferences() },
  ...account,
})

/**
 * The categories are one constant for the whole process, so they are cloned here; otherwise a
 * change in one world would show up in the next. The amenities are built anew by their function
 * and need no clone. Their `location_id` is this id, 31, as a string.
 */
const createProperty = (): Property => ({
  id: 31,
  marketing_name: 'Juniper Court',
  timezone: community.timezone,
  organization: { id: 7, uuid: 'c1a7f0de-2b64-4e0b-8d53-6f0e9b1c7a20' },
  resident_security: true,
  store_url: 'https://store.example.com',
  flags: {
    has_intercom: true,
    iot_wifi_enabled: true,
    parking_enabled: true,
    rent_pay_enabled: true,
    rent_pay_url: 'https://rent.example.com',
    integrations: { entrata_enabled: false },
  },
  amenities: community.amenities(),
  serviceRequestCategories: structuredClone(community.categories),
})

/**
 * Turns most features on or off together. The energystar email and livly stay off either way, so
 * passing `true` doesn't mean that everything is on.
 */
const features = (on: boolean): UnitFeatures => ({
  amenities_enabled: on,
  packages_enabled: on,
  service_requests_enabled: on,
  broadcast_messages_enabled: on,
  energystar_enabled: on,
  energystar_email_enabled: false,
  livly_enabled: false,
  in_app_provisioning_enabled: on,
  intercom_chat_enabled: on,
  resident_support_tickets_enabled: on,
  resident_support_nudges_enabled: on,
  custom_branding_config: null,
})

/**
 * The temporary window of 168 hours is seven days. The codes that `fillLists` hands out have six
 * digits, so 6 must stay among the allowed lengths for them to fit.
 */
const accessConfig = (): AccessConfig => ({
  max_permanent_codes: 5,
  max_temporary_codes: 10,
  max_recurring_codes: 5,
  max_building_codes: 2,
  max_temporary_window_hours: 168,
  max_recurring_window_hours: 12,
  max_building_window_hours: 24,
  max_recurring_days_per_week: 7,
  allowed_pin_code_lengths: [4, 6],
  residents_can_specify_codes: true,
})

/**
 * The resident password meets the requirements listed below: 16 characters, two capitals, one
 * digit, and a letter at the start. Change them together.
 */
const communityWifi = (): CommunityWifi => ({
  ssid: 'Juniper Court Residents',
  resident_psk: 'Morning-Coffee-7',
  platform_psk: 'K4T9',
  enrolled: false,
  enrollment_enabled: true,
  // On, it puts a banner on every dashboard.
  marketing_enabled: false,
  compound_psk_enabled: true,
  wifi_monthly_cost: '45.00',
  download_speed: 500,
  password_requirements: [
    { requirement: 'min_length', value: 10, message: 'Use 10 or more characters' },
    { requirement: 'upper_case_chars', value: 2, message: 'Use 2 or more upper case letters' },
    { requirement: 'number_chars', value: 1, message: 'Use a number' },
    { requirement: 'beginning_space', value: 0, message: 'Begin with something other than a space' },
  ],
})

/**
 * Fills in whatever a home doesn't specify. The lists and maps are created on each call, so homes
 * never share them, while `property` is the same object in all three. `unit` is spread last and
 * replaces whole fields: passing a `detail` with one key would lose the address.
 */
const createUnit = (id: number, property: Property, unit: Partial<Unit>): Unit => ({
  id,
  marketing_name: `Apartment ${id}`,
  property,
  features: features(true),
  detail: {
    ring_enabled: false,
    temperature_scale: 'fahrenheit',
    street_address_1: '1400 Juniper Street',
    city: 'Austin',
    state: 'TX',
    zip: '78701',
  },
  health: { devices: [] },
  devices: [],
  cameras: [],
  scenes: [],
  automations: [],
  activity: [],
  securityEvents: [],
  accessConfig: accessConfig(),
  broadcasts: [],
  serviceRequests: [],
  serviceRequestComments: new Map(),
  workOrders: [],
  packages: community.packages(),
  packageComments: new Map(community.packageComments()),
  reservations: [],
  access: new Map(),
  preferences: new Map(),
  ...unit,
})

/**
 * The device ids are those of `everythingDevices`: 2001 is the lock, 2002 the thermostat, 2003 the
 * kitchen lights. Target states are strings, like the states of the devices, so true is `'true'`
 * and 70 is `'70'`. The two timed automations both set the thermostat at 22:00, but on separate
 * days, so they never compete.
 */
const automations = (): Automation[] => [
  {
    ...emptyAutomation(),
    id: 801,
    name: 'Lights when I come home',
    device_attribute_causes: [{ device_id: 2001, attribute: 'locked', operator: '==', value: 'false' }],
    device_attribute_effects: [{ device_id: 2003, attribute: 'on', target_state: 'true' }],
  },
  {
    ...emptyAutomation(),
    id: 802,
    name: 'Cooler at night',
    device_attribute_effects: [
      { device_id: 2002, attribute: 'mode', target_state: 'cool' },
      { device_id: 2002, attribute: 'cooling_setpoint', target_state: '70' },
    ],
    time_cause: { time: '22:00:00', repeat_on: ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'] },
  },
  {
    ...emptyAutomation(),
    id: 803,
    name: 'Weekend Savings',
    device_attribute_effects: [
      { device_id: 2002, attribute: 'mode', target_state: 'auto' },
      { device_id: 2002, attribute: 'heating_setpoint', target_state: '64' },
      { device_id: 2002, attribute: 'cooling_setpoint', target_state: '78' },
      { device_id: 2002, attribute: 'fan_mode', target_state: 'auto' },
    ],
    time_cause: { time: '22:00:00', repeat_on: ['Saturday', 'Sunday'] },
    is_system_generated: true,
  },
]

/** What has gathered in the unit that has everything. */
function fillLists(unit: Unit) {
  const state = (device_id: number, attribute: string, target_state: string) => ({ device_id, attribute, target_state })
  unit.scenes = [
    sceneFrom(unit, 701, {
      name: 'Good Night',
      icon: 'moon',
      color: '#5D3F9D',
      device_states: [state(2001, 'locked', 'true'), state(2003, 'on', 'false'), state(2004, 'level', '0')],
    }),
    sceneFrom(unit, 702, {
      name: 'Movie Time',
      icon: 'clapperboard',
      color: '#1479BC',
      device_states: [state(2004, 'level', '15'), state(2005, 'level', '0')],
    }),
  ]
  unit.automations = automations()
  // Newest first, in hours before now. The ids given below fall along with the age.
  const happened: [hours: number, deviceId: number, name: string, state: string][] = [
    [0.5, 2001, 'locked', 'true'],
    [0.6, 2006, 'contact_broken', 'false'],
    [2, 2002, 'cooling_setpoint', '74'],
    [9, 2001, 'locked', 'false'],
    [26, 2004, 'level', '40'],
    [50, 2003, 'on', 'false'],
  ]
  // An entry whose device isn't in the unit is dropped by the empty array instead of failing. Ids
  // count down from 900 by position, so the first entry gets 900 and the sixth 895, and a dropped
  // entry leaves a gap.
  unit.activity = happened.flatMap(([hours, deviceId, name, state], index) => {
    const device = unit.devices.find(({ id }) => id === deviceId)
    return device ? [deviceActivity(900 - index, device, { name, state }, hoursAgo(hours))] : []
  })
  unit.broadcasts = community.broadcasts()
  unit.serviceRequests = community.serviceRequests(unit)
  unit.serviceRequestComments = new Map(community.serviceRequestComments())
  unit.reservations = community.reservations()
  // Keyed by resident id. Both codes belong to the front door lock, 2001; Chloe and David live
  // here too but get no entry.
  unit.access = new Map([
    [residents.ana.id, pinAccess(2001, residents.ana.id, '482917')],
    [residents.ben.id, pinAccess(2001, residents.ben.id, '615382')],
  ])
  // The first camera lists its events newest first, the latest six minutes old, and its
  // `on_demand` event carries no recording. The second has no events, which covers the empty list.
  unit.cameras = [
    {
      camera: {
        id: 61,
        kind: 'doorbell_v3',
        description: 'Front Door',
        battery_life: 88,
        alerts: { connection: 'online' },
      },
      activity: [
        { id: 6103, created_at: hoursAgo(0.1), kind: 'ding', recording: { status: 'ready' } },
        { id: 6102, created_at: daysAgo(1), kind: 'motion', recording: { status: 'ready' } },
        { id: 6101, created_at: daysAgo(3), kind: 'on_demand' },
      ],
      recordingUrl: community.hallwayFilm,
    },
    {
      camera: {
        id: 62,
        kind: 'stickup_cam',
        description: 'Balcony',
        battery_life: 71,
        alerts: { connection: 'online' },
      },
      activity: [],
      recordingUrl: community.hallwayFilm,
    },
  ]
}

/** A widget for every device, three of them first on the dashboard. */
const widgetsFor = ({ devices }: Unit): UserPreferences => ({
  version: 3,
  last_updated: daysAgo(2),
  dashboard: {
    primaryWidgets: devices.slice(0, 3).map(({ id }) => `smart_home_devices - device - ${id}`),
    scenes: [],
    widgets: devices.map(({ id }) => ({ category: 'smart_home_devices', type: 'device', data: { id } })),
  },
})

/**
 * Both are for Ana and repeat facts from `community`: package 7002 arrived three hours ago and
 * `message-2` was sent five hours ago. Ids, titles and hours are written out in both places, so
 * change them together.
 */
const unread = (): ResidentNotification[] => [
  {
    id: 502,
    resident_id: residents.ana.id,
    unit_id: units.everything,
    title: 'A package is waiting for you',
    body: 'P-7002 is at the front desk.',
    event_type: 'packages-status-update',
    read_at: null,
    inserted_at: withoutZone(new Date(hoursAgo(3))),
    custom_data: { package_id: 7002 },
  },
  {
    id: 501,
    resident_id: residents.ana.id,
    unit_id: units.everything,
    title: 'Rooftop garden opens on Saturday',
    body: 'The beds are planted and the benches are back.',
    event_type: 'broadcast-message-create',
    read_at: null,
    inserted_at: withoutZone(new Date(hoursAgo(5))),
    custom_data: { broadcast_message_id: 'message-2' },
  },
]

const accounts = (): Resident[] => {
  const { ana, ben, chloe, david, emma } = residents
  // Takes the two-factor fields out of Chloe's record, so that they end up inside `two_factor` and
  // not at the top level of the resident. The codes are copied there because the array in
  // `residents` outlives a single world.
  const { secret, recovery_codes, ...chloesAccount } = chloe
  return [
    createResident({ ...ana, mobile_phone: '+15125550101', unit_ids: Object.values(units) }),
    createResident({ ...ben, mobile_phone: '+15125550102', unit_ids: [units.everything] }),
    createResident({
      ...chloesAccount,
      unit_ids: [units.everything],
      two_factor: { enabled: true, secret, recovery_codes: [...recovery_codes] },
    }),
    createResident({ ...david, unit_ids: [units.everything], user_needs_to_accept_tos: true }),
    createResident({ ...emma, unit_ids: [] }),
  ]
}

/**
 * The emails and requirements go with the tokens in `accounts`. Ben's address is read from his
 * account, so that the invitation matches it, and his list of requirements is empty. The zip code
 * to give is the one in `createUnit`.
 */
const openInvitations = (): Invitation[] => {
  const { password, zip, returning } = invitations
  const unit_id = units.everything
  return [
    { token: password, email: 'grace@example.com', requirements: ['password'], unit_id },
    { token: zip, email: 'henry@example.com', requirements: ['password', 'zip_code'], unit_id },
    { token: returning, email: residents.ben.email, requirements: [], unit_id },
  ]
}

/**
 * Both may be left out, but the object itself may not. Any number in `devices`, even 0, also keeps
 * the lists empty, whatever `seed` says.
 */
export type SeedOptions = {
  /** "bare" has the same homes and accounts, and nothing in their lists yet. */
  seed?: 'apartment' | 'bare'
  /** So many devices in the first unit, each with a widget on Ben's dashboard, for measuring. */
  devices?: number
}

export function seedApartment({ seed = 'apartment', devices }: SeedOptions) {
  const property = createProperty()
  const hub = { online: true, model: 'tavro', connection: 'wifi', connection_info: 'Juniper' } as const
  // Compared with `undefined`, so that 0 gives a home without devices and not the usual eight.
  const everything = createUnit(units.everything, property, {
    hub: { ...hub, id: 5204, unit_id: units.everything },
    communityWifi: communityWifi(),
    devices: devices === undefined ? everythingDevices() : manyDevices(devices),
    security: { status: 'disarmed', enabled: true },
  })
  // Set afterwards, because a `detail` passed to `createUnit` would replace the address as well.
  everything.detail.ring_enabled = true
  const manyKinds = createUnit(units.devices, property, {
    hub: { ...hub, id: 5311, unit_id: units.devices, connection: 'ethernet', connection_info: '' },
    devices: manyKindsOfDevices(),
  })
  // Needs the finished unit, since the widgets are made from its devices: 18 of them here, with
  // 3101, 3102 and 3103 first.
  manyKinds.preferences.set(residents.ana.id, widgetsFor(manyKinds))
  const plain = createUnit(units.plain, property, { features: features(false) })

  if (devices !== undefined) everything.preferences.set(residents.ben.id, widgetsFor(everything))

  // The lists refer to devices 2001 to 2006. With a given number of devices the ids start at
  // 20001, so those references would point to nothing.
  const isFull = seed === 'apartment' && devices === undefined
  if (isFull) {
    fillLists(everything)
    manyKinds.access.set(residents.ana.id, passAccess(residents.ana.id))
  }
  // The files are there in the bare world too, because the property shows its amenities with their
  // pictures.
  return {
    residents: accounts(),
    units: [everything, manyKinds, plain],
    invitations: openInvitations(),
    notifications: isFull ? unread() : [],
    files: new Map(community.files()),
  }
}
