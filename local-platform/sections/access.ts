import type { SentGuestDetails } from '../../src/utils/unitAccess/guestFields'
import { either, isRecord, list, object, oneOf, optional, text, dateTime, type Check, type Checked } from '../check'
import { found, inUnit, Refusal, signedIn, withId } from '../router'
import type { World } from '../world'
import { weekdays, type Weekday } from './automations'
import type { Unit } from './units'
import type { Resident } from './users'

type ActivationType = 'permanent' | 'temporary' | 'recurring'
type Locations = ('unit' | 'property')[]
type PassModel = 'salto' | 'wavelynx'

type LockCodeStatus =
  | 'not_yet_added'
  | 'pending_add'
  | 'add_success'
  | 'add_failure'
  | 'pending_replace'
  | 'replace_failure'
  | 'pending_remove'
  | 'remove_success'
  | 'remove_failure'
  | 'deleted_pending_remove'
  | 'deleted_remove_failure'

/** `id` is the lock's device id. */
type AccessCodeDevice = { id: number; primary_lock: boolean; serial?: string; status: LockCodeStatus }

type ResidentPin = {
  id: number
  code: string
  locations: Locations
  capabilities: string[]
  devices: AccessCodeDevice[]
  /** Path for changing the PIN. */
  actions?: { replace?: string }
}

type MobileCredential = {
  id: number
  activation_type: ActivationType
  model: PassModel
  locations: Locations
  serial: string
  credential: {
    start_at: string
    end_at: string
    pass: { credential_type: PassModel; credential: { key: string; [member: string]: unknown } }
  }
}

export type GuestCode = {
  id: number
  activation_type: ActivationType
  code: string
  locations: Locations
  capabilities: string[]
  devices: AccessCodeDevice[]
  start_at?: string
  end_at?: string
  temporary_start_at?: string
  temporary_end_at?: string
  recurring_start_time?: string
  recurring_end_time?: string
  recurring_repeat_on?: Weekday[]
}

export type GuestPass = {
  id: number
  activation_type: ActivationType
  model: PassModel
  locations: Locations
  capabilities: string[]
  credential: { start_at: string; end_at: string }
}

export type Guest = GuestDetails & {
  id: number
  access: { pin_codes: GuestCode[]; mobile: GuestPass[] }
}

type DeliveryCode = {
  id: number
  code: string
  start_at: string
  end_at: string
  capabilities: string[]
  locations: Locations
  devices: AccessCodeDevice[]
}

/** What a resident has in a unit. */
export type ResidentAccess = {
  resident: { pin_codes: ResidentPin[]; mobile: MobileCredential[] }
  guests?: Guest[]
  delivery?: DeliveryCode[]
  user?: { provisioned_passes?: { apple_phone?: boolean } }
}

export type AccessConfig = {
  max_permanent_codes?: number
  max_temporary_codes?: number
  max_recurring_codes?: number
  max_building_codes?: number
  max_temporary_window_hours: number
  max_recurring_window_hours: number
  max_building_window_hours: number
  max_recurring_days_per_week: number
  allowed_pin_code_lengths?: (4 | 6)[]
  residents_can_specify_codes: boolean
}

const timeOfDay = text({ matching: /^\d\d:\d\d:\d\d$/, as: 'a time of day like "18:30:00"' })

/** What a resident says about a guest. */
const guestDetails = {
  first_name: text({ min: 1 }),
  last_name: text({ min: 1 }),
  phone: text(),
  email: text(),
} satisfies Record<keyof SentGuestDetails, unknown>
type GuestDetails = { [Name in keyof typeof guestDetails]: string }

const detailNames = Object.keys(guestDetails) as (keyof GuestDetails)[]
const detailsOf = (sent: GuestDetails) =>
  Object.fromEntries(detailNames.map((name) => [name, sent[name]])) as GuestDetails

/** For a new guest the empty details are left out; a change has to name each. */
const ofNewGuest = <T>(check: Check<T>): Check<T> => {
  const empty = Object.fromEntries(detailNames.map((name) => [name, '']))
  return (value, at) => check(isRecord(value) ? { ...empty, ...value } : value, at)
}

const guestMembers = {
  ...guestDetails,
  activation_type: oneOf('permanent', 'temporary', 'recurring'),
  recurring_repeat_on: optional(list(oneOf(...weekdays))),
  recurring_start_time: optional(timeOfDay),
  recurring_end_time: optional(timeOfDay),
}
const guestCodeBody = object({
  ...guestMembers,
  temporary_start_at: optional(dateTime),
  temporary_end_at: optional(dateTime),
})
type GuestCodeBody = Checked<typeof guestCodeBody>

/** A resident who has just moved in has no code yet. Delivery codes go when they end. */
function accessOf({ access }: Unit, { id }: Resident) {
  const held: ResidentAccess = access.get(id) ?? { resident: { pin_codes: [], mobile: [] } }
  access.set(id, held)
  held.delivery = held.delivery?.filter(({ end_at }) => Date.parse(end_at) > Date.now())
  return held
}

const unitOfHub = (world: World, resident: Resident, hubId: string) =>
  found(
    world.unitsOf(resident).find(({ hub }) => String(hub?.id) === hubId),
    'hub',
  )

const codeSeconds = 5

/** The lock takes its time with a code: it does as it is told, refuses, or is never heard of again. */
function tellLock(world: World, devices: AccessCodeDevice[], change: 'add' | 'replace' | 'remove', onDone: () => void) {
  for (const device of devices) device.status = `pending_${change}`
  const conduct = world.conduct.get(devices.find((device) => device.primary_lock)?.id ?? 0) ?? 'obeys'
  if (conduct === 'silent') return
  world.after(codeSeconds, () => {
    if (conduct === 'obeys') return onDone()
    for (const device of devices) device.status = `${change}_failure`
  })
}

const setOnLock = (devices: AccessCodeDevice[]) => () => {
  for (const device of devices) device.status = 'add_success'
}

const isTooSimple = (code: string) =>
  /^(\d)\1+$/.test(code) || '01234567890'.includes(code) || '09876543210'.includes(code)

/** Of so many digits that no rule speaks against. */
function randomCode(length: number): string {
  const code = String(Math.floor(Math.random() * 10 ** length)).padStart(length, '0')
  return isTooSimple(code) ? randomCode(length) : code
}

/** The times that belong to the kind of code; more than the community allows is refused. */
function timesOf({ accessConfig }: Unit, sent: GuestCodeBody) {
  const { activation_type, temporary_start_at, temporary_end_at } = sent
  const { recurring_start_time, recurring_end_time, recurring_repeat_on = [] } = sent
  if (activation_type === 'permanent') return {}
  if (activation_type === 'temporary') {
    checkWindow(temporary_start_at, temporary_end_at, accessConfig.max_temporary_window_hours)
    return { temporary_start_at, temporary_end_at }
  }
  const onOneDay = (time?: string) => time && `2000-01-01T${time}Z`
  checkWindow(onOneDay(recurring_start_time), onOneDay(recurring_end_time), accessConfig.max_recurring_window_hours)
  const { max_recurring_days_per_week: days } = accessConfig
  if (recurring_repeat_on.length > days) throw new Refusal(422, `A code may open the door on ${days} days at most`)
  return { recurring_start_time, recurring_end_time, recurring_repeat_on }
}

function checkWindow(start = '', end = '', hours: number) {
  const minutes = Math.trunc((Date.parse(end) - Date.parse(start)) / 60_000)
  if (!(minutes > 0)) throw new Refusal(422, 'A code must end after it starts')
  if (minutes > hours * 60) throw new Refusal(422, `A code may open the door for ${hours} hours at most`)
}

function addGuest(world: World, unit: Unit, resident: Resident, sent: GuestCodeBody, keys: Partial<Guest['access']>) {
  const access = accessOf(unit, resident)
  const { activation_type } = sent
  const maximum = unit.accessConfig[`max_${activation_type}_codes`] ?? Infinity
  const held = (access.guests ?? []).flatMap(({ access: { pin_codes, mobile } }) =>
    [pin_codes, mobile].filter((list) => list.some((key) => key.activation_type === activation_type)),
  )
  if (held.length >= maximum) throw new Refusal(422, `No more ${activation_type} guests are allowed`)
  const guest = { id: world.newId(), ...detailsOf(sent), access: { pin_codes: [], mobile: [], ...keys } }
  access.guests = [...(access.guests ?? []), guest]
}

/** A guest without codes goes, too. */
function dropEmptyGuests(access: ResidentAccess) {
  access.guests = access.guests?.filter(({ access: { pin_codes, mobile } }) => pin_codes.length + mobile.length > 0)
}

export const accessRoutes = [
  inUnit('GET /v2/units/:unitId/access', ({ unit, resident }) => ({
    ...accessOf(unit, resident),
    config: unit.accessConfig,
  })),

  inUnit(
    'POST /v2/units/:unitId/resident-access-code/replace',
    {
      body: either(
        object({ code: text({ matching: /^(\d{4}|\d{6})$/, as: '4 or 6 digits' }) }),
        object({ random_code_length: oneOf(4, 6) }),
      ),
    },
    ({ world, unit, resident, body }) => {
      const pin = found(
        unit.access.get(resident.id)?.resident.pin_codes.find(({ locations }) => locations.includes('unit')),
        'PIN',
      )
      const code = 'code' in body ? body.code : randomCode(body.random_code_length)
      if (isTooSimple(code)) throw new Refusal(422, 'Choose a code that is harder to guess')
      if (unit.accessConfig.allowed_pin_code_lengths?.every((length) => length !== code.length)) {
        throw new Refusal(422, `The lock takes no codes of ${code.length} digits`)
      }
      tellLock(world, pin.devices, 'replace', () => {
        pin.code = code
        setOnLock(pin.devices)()
      })
      return { code }
    },
  ),

  inUnit(
    'POST /v2/units/:unitId/resident-guest-access-codes',
    { body: ofNewGuest(guestCodeBody) },
    ({ world, unit, resident, body }) => {
      const lock = found(
        unit.devices.find(({ type }) => type === 'entry_control'),
        'lock',
      )
      const code: GuestCode = {
        id: world.newId(),
        activation_type: body.activation_type,
        code: randomCode(6),
        locations: ['unit'],
        capabilities: ['revoke', 'replace'],
        devices: [{ id: lock.id, primary_lock: true, status: 'not_yet_added' }],
        ...timesOf(unit, body),
      }
      addGuest(world, unit, resident, body, { pin_codes: [code] })
      tellLock(world, code.devices, 'add', setOnLock(code.devices))
    },
  ),

  inUnit(
    'POST /v1/units/:unitId/access',
    {
      body: ofNewGuest(
        object({
          ...guestMembers,
          credential_type: oneOf('ble', 'code'),
          start_at: optional(dateTime),
          end_at: optional(dateTime),
        }),
      ),
    },
    ({ world, unit, resident, body }) => {
      const { activation_type, credential_type, start_at, end_at } = body
      const key = { id: world.newId(), activation_type, capabilities: ['revoke'] }
      const times = timesOf(unit, { ...body, temporary_start_at: start_at, temporary_end_at: end_at })
      const credential = { start_at: start_at ?? '', end_at: end_at ?? '' }
      addGuest(
        world,
        unit,
        resident,
        body,
        credential_type === 'ble'
          ? { mobile: [{ ...key, model: 'salto', locations: ['unit'], credential }] }
          : { pin_codes: [{ ...key, ...times, code: `#${randomCode(4)}`, locations: ['property'], devices: [] }] },
      )
    },
  ),

  signedIn(
    'PATCH /v1/hubs/:hubId/devices/:deviceId/codes/:id',
    { body: guestCodeBody },
    ({ world, resident, params, body }) => {
      const unit = unitOfHub(world, resident, params.hubId)
      const guest = withId(accessOf(unit, resident).guests ?? [], params.id, 'guest')
      const code = found(
        guest.access.pin_codes.find(
          ({ activation_type, devices }) =>
            activation_type === body.activation_type && devices.some(({ id }) => String(id) === params.deviceId),
        ),
        'code',
      )
      const times = timesOf(unit, body)
      Object.assign(guest, detailsOf(body))
      // A lock knows codes and their times, no names.
      if (body.activation_type === 'permanent') return
      delete code.start_at
      delete code.end_at
      Object.assign(code, times)
      tellLock(world, code.devices, 'replace', setOnLock(code.devices))
    },
  ),
  signedIn('DELETE /v1/hubs/:hubId/devices/:lockId/codes/:codeId', ({ world, resident, params }) => {
    const unit = unitOfHub(world, resident, params.hubId)
    const access = unit.access.get(resident.id)
    const keys = found(
      access?.guests?.find((guest) => guest.access.pin_codes.some(({ id }) => String(id) === params.codeId)),
      'code',
    ).access
    const code = withId(keys.pin_codes, params.codeId, 'code')
    if (!code.devices.some(({ id }) => String(id) === params.lockId)) throw new Refusal(404, 'No such code on the lock')
    tellLock(world, code.devices, 'remove', () => {
      keys.pin_codes = keys.pin_codes.filter((each) => each !== code)
      if (access) dropEmptyGuests(access)
    })
  }),
  inUnit('DELETE /v1/units/:unitId/access/:guestId', ({ unit, resident, params }) => {
    const access = found(unit.access.get(resident.id), 'access')
    const keys = withId(access.guests ?? [], params.guestId, 'guest').access
    keys.mobile = []
    keys.pin_codes = keys.pin_codes.filter(({ locations }) => !locations.includes('property'))
    dropEmptyGuests(access)
  }),
  inUnit('POST /v2/units/:unitId/building-access-codes', ({ world, unit, resident }) => {
    const access = accessOf(unit, resident)
    const { max_building_codes = Infinity, max_building_window_hours } = unit.accessConfig
    const codes = access.delivery ?? []
    if (codes.length >= max_building_codes) throw new Refusal(422, 'No more delivery codes are allowed')
    const now = Date.now()
    const code: DeliveryCode = {
      id: world.newId(),
      code: `#${randomCode(4)}`,
      start_at: new Date(now).toISOString(),
      end_at: new Date(now + max_building_window_hours * 3_600_000).toISOString(),
      capabilities: [],
      locations: ['property'],
      devices: [],
    }
    access.delivery = [...codes, code]
    return code
  }),

  inUnit('GET /v1/wallet/apple/:unitId/provisioning_permissions', ({ unit }) => ({
    provisioning_possible: unit.features.in_app_provisioning_enabled,
  })),

  inUnit(
    'POST /v1/wallet/apple/:unitId/prepare_provisioning',
    { body: object({ code: optional(text({ matching: /^\d{10}$/, as: 'ten digits' })) }) },
    ({ unit, resident }) => ({
      sharingInstanceIdentifier: `sharing-${unit.id}-${resident.id}`,
      provisioningCredentialIdentifier: `credential-${unit.id}-${resident.id}`,
      cardTemplateIdentifier: `card-${unit.property.id}`,
    }),
  ),
]
