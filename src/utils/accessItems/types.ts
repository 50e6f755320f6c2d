import type {
  AccessCodeDevice,
  AccessLocations,
  ActivationType,
  GuestDetails,
  ResidentMobileCredential,
  ResidentPinCode,
} from '../unitAccess'
import type { DayName } from '../weekdays'

/** The resident's own come first; "community" opens doors of the property. */
export type AccessItemType =
  | 'resident'
  | 'resident_community'
  | 'resident_pass'
  | 'guest'
  | 'guest_community'
  | 'guest_pass'
  | 'delivery'
  | 'amenity'

/** Whether something opens its doors: now without an end, now until an end, later, or no more. */
export type AccessTiming = 'until_revoked' | 'until_time' | 'at_time' | 'expired'

/** One code or pass, as every screen shows it. */
export interface AccessItem extends Partial<GuestDetails> {
  id: number
  type: AccessItemType
  activationType: ActivationType
  name: string
  /** Absent for passes. */
  code?: string
  /** Date-times; of a recurring code times of day. */
  startAt?: string
  endAt?: string
  /** The days of a recurring code. */
  repeatOn?: DayName[]
  /** What the resident may do with it, such as "revoke". */
  capabilities?: string[]
  locations: AccessLocations
  /** The locks that hold the code. */
  devices: AccessCodeDevice[]
  /** The primary lock's, -1 without one. */
  deviceId?: number
  protocol?: unknown
  status?: unknown
  actions?: ResidentPinCode['actions']
  serial?: string
  guestId?: number
  /** Opens the resident's pass. */
  key?: string
  /** The maker of the locks that a pass opens. */
  credentialType?: string
  mobileCodeCredential?: ResidentMobileCredential['credential']['pass']['credential']
}

/** Everything that the resident, a guest, a delivery code or a reservation has. */
export interface AccessGroup extends Partial<GuestDetails> {
  name: string
  /** Never empty. */
  items: [AccessItem, ...AccessItem[]]
  type?: 'amenity'
  /** The guest's. */
  id?: number
}

/** A reservation whose codes open an amenity. */
export interface ReservationWithAccess {
  reservation: {
    access_codes: {
      id: number
      code: string
      activation_type: ActivationType
      start_date: string
      end_date: string
    }[]
  }
  amenity: { name: string }
}

/** What the form for a guest's code holds. */
export interface AccessFormValues extends GuestDetails {
  startsAtDate?: Date
  endsAtDate?: Date
  /** Times of day, "18:30:00". */
  startsAtTime?: string
  endsAtTime?: string
  /** 0 for Sunday. */
  repeatOn?: number[]
}
