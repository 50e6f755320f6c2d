import type { DayName } from '../weekdays'
import type { GuestDetails, SentGuestDetails } from './guestFields'

export type GuestActivationType = 'permanent' | 'temporary' | 'recurring'
export type ActivationType = GuestActivationType | 'delivery'

/** Which doors something opens: the unit's, the property's or both. */
export type AccessLocations = ('unit' | 'property')[]

/** The maker of the locks that a mobile credential opens. */
type CredentialModel = 'salto' | 'wavelynx'

/** What the lock is doing with a code. */
export type LockCodeStatus =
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

/** A lock that holds a code; `id` is the device's. */
export interface AccessCodeDevice {
  id: number
  primary_lock: boolean
  serial?: string
  status: LockCodeStatus
}

interface AccessCode {
  id: number
  code: string
  locations: AccessLocations
  /** What may be done with it, such as "revoke". */
  capabilities: string[]
  devices: AccessCodeDevice[]
  protocol?: unknown
  status?: unknown
}

export interface ResidentPinCode extends AccessCode {
  /** `replace` is the path to which a new code is sent. */
  actions?: { replace?: string }
}

export interface ResidentMobileCredential {
  id: number
  activation_type: GuestActivationType
  model: CredentialModel
  locations: AccessLocations
  serial: string
  credential: {
    start_at: string
    end_at: string
    /** What the maker's SDK needs to open the door. */
    pass: { credential_type: string; credential: { key: string } & Record<string, unknown> }
  }
}

export interface GuestCode extends AccessCode {
  activation_type: GuestActivationType
  /** A temporary code has this pair or the next. */
  start_at?: string
  end_at?: string
  temporary_start_at?: string
  temporary_end_at?: string
  /** Times of day. */
  recurring_start_time?: string
  recurring_end_time?: string
  recurring_repeat_on?: DayName[]
}

export interface GuestPass {
  id: number
  activation_type: GuestActivationType
  model: CredentialModel
  locations: AccessLocations
  capabilities: string[]
  credential: { start_at: string; end_at: string }
}

export interface AccessGuest extends SentGuestDetails {
  id: number
  access: { pin_codes: GuestCode[]; mobile: GuestPass[] }
}

export interface DeliveryCode extends AccessCode {
  start_at: string
  end_at: string
}

/** How many codes of each kind a unit may have: 0 forbids the kind, an absent limit is none. */
export interface AccessConfig {
  max_permanent_codes?: number
  max_temporary_codes?: number
  max_recurring_codes?: number
  max_building_codes?: number
  max_temporary_window_hours: number
  max_recurring_window_hours: number
  max_building_window_hours: number
  max_recurring_days_per_week: number
  allowed_pin_code_lengths?: (4 | 6)[]
  /** Otherwise every code is made by the platform. */
  residents_can_specify_codes: boolean
}

/** Who can open the doors of a unit, and how. */
export interface UnitAccess {
  resident: {
    pin_codes: ResidentPinCode[]
    mobile: ResidentMobileCredential[]
    /** There are some, but not in a form that this version knows. */
    isUnreadable?: boolean
  }
  guests?: AccessGuest[]
  /** Whoever is missing from the guests may be one who can't be read just then. */
  hasUnreadGuests?: boolean
  delivery?: DeliveryCode[]
  config?: AccessConfig
  /** `apple_phone` is absent for a resident who is offered no wallet pass. */
  user?: { provisioned_passes?: { apple_phone?: boolean } }
}

/** Date-times of a temporary code, times of day of a recurring one, which also has its weekdays (0 for Sunday). */
export interface AccessTimes {
  startAt?: string
  endAt?: string
  repeatOn?: number[]
}

export interface GuestUpdate extends GuestDetails {
  hubId?: number
  /** The lock's. */
  deviceId?: number
  residentGuestAccessCodeId?: number
  activation_type?: GuestActivationType
  temporaryStartAt?: string
  temporaryEndAt?: string
  recurringStartTime?: string
  recurringEndTime?: string
  recurringRepeatOn?: DayName[]
}
