import { either, list, object, oneOf, optional, text, dateTime } from '../check'
import { found, inUnit, notBuilt, Refusal, signedIn, withId } from '../router'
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

export type Guest = {
  id: number
  first_name: string
  last_name: string
  email: string
  phone: string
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
const guestMembers = {
  activation_type: oneOf('permanent', 'temporary', 'recurring'),
  first_name: text({ min: 1 }),
  last_name: text({ min: 1 }),
  phone: optional(text()),
  email: optional(text()),
  recurring_repeat_on: optional(list(oneOf(...weekdays))),
  recurring_start_time: optional(timeOfDay),
  recurring_end_time: optional(timeOfDay),
}
const guestCode = {
  ...guestMembers,
  temporary_start_at: optional(dateTime),
  temporary_end_at: optional(dateTime),
}

/** A resident who has just moved in has no code yet. Delivery codes go when they end. */
function accessOf({ access }: Unit, { id }: Resident) {
  const held: ResidentAccess = access.get(id) ?? { resident: { pin_codes: [], mobile: [] } }
  access.set(id, held)
  held.delivery = held.delivery?.filter(({ end_at }) => Date.parse(end_at) > Date.now())
  return held
}

const codeSeconds = 5

/** The lock takes its time with a code: it does as it is told, refuses, or is never heard of again. */
function tellLock(world: World, devices: AccessCodeDevice[], change: 'replace' | 'remove', onDone: () => void) {
  for (const device of devices) device.status = `pending_${change}`
  const conduct = world.conduct.get(devices.find((device) => device.primary_lock)?.id ?? 0) ?? 'obeys'
  if (conduct === 'silent') return
  world.after(codeSeconds, () => {
    if (conduct === 'obeys') return onDone()
    for (const device of devices) device.status = `${change}_failure`
  })
}

const isTooSimple = (code: string) =>
  /^(\d)\1+$/.test(code) || '01234567890'.includes(code) || '09876543210'.includes(code)

/** Of so many digits that no rule speaks against. */
function randomCode(length: number): string {
  const code = String(Math.floor(Math.random() * 10 ** length)).padStart(length, '0')
  return isTooSimple(code) ? randomCode(length) : code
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
        for (const device of pin.devices) device.status = 'add_success'
      })
      return { code }
    },
  ),

  inUnit('POST /v2/units/:unitId/resident-guest-access-codes', { body: object(guestCode) }, notBuilt('new guests')),

  inUnit(
    'POST /v1/units/:unitId/access',
    {
      body: object({
        ...guestMembers,
        credential_type: oneOf('ble', 'code'),
        start_at: optional(dateTime),
        end_at: optional(dateTime),
      }),
    },
    notBuilt('new guests'),
  ),

  signedIn(
    'PATCH /v1/hubs/:hubId/devices/:deviceId/codes/:id',
    { body: object({ ...guestCode, phone: text(), email: text() }) },
    notBuilt('changes of guests'),
  ),
  signedIn('DELETE /v1/hubs/:hubId/devices/:lockId/codes/:codeId', ({ world, resident, params }) => {
    const unit = found(
      world.unitsOf(resident).find(({ hub }) => String(hub?.id) === params.hubId),
      'hub',
    )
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
