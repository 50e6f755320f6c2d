import { either, list, object, oneOf, optional, text, dateTime } from '../check'
import { inUnit, notBuilt, signedIn } from '../router'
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

type GuestCode = {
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

type GuestPass = {
  id: number
  activation_type: ActivationType
  model: PassModel
  locations: Locations
  capabilities: string[]
  credential: { start_at: string; end_at: string }
}

type Guest = {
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

/** A resident who has just moved in has no code yet. */
const accessOf = ({ access, accessConfig }: Unit, { id }: Resident): ResidentAccess & { config: AccessConfig } => ({
  ...(access.get(id) ?? { resident: { pin_codes: [], mobile: [] } }),
  config: accessConfig,
})

export const accessRoutes = [
  inUnit('GET /v2/units/:unitId/access', ({ unit, resident }) => accessOf(unit, resident)),

  inUnit(
    'POST /v2/units/:unitId/resident-access-code/replace',
    {
      body: either(
        object({ code: text({ matching: /^(\d{4}|\d{6})$/, as: '4 or 6 digits' }) }),
        object({ random_code_length: oneOf(4, 6) }),
      ),
    },
    notBuilt('change of the PIN'),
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
  signedIn('DELETE /v1/hubs/:hubId/devices/:lockId/codes/:codeId', notBuilt('removal of guests')),
  inUnit('DELETE /v1/units/:unitId/access/:guestId', notBuilt('removal of guests')),
  inUnit('POST /v2/units/:unitId/building-access-codes', notBuilt('delivery codes')),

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
