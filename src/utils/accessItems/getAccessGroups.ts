/*
 * Flattens a unit's access record and its reservations into groups of uniformly shaped items.
 * Builders translate the records of one source at a time, and groupOf wraps their result or drops
 * it when it is empty, so callers can spread or flatMap without checks. The small helpers at the
 * end supply the fields that several kinds share: codes, validity periods and guest details.
 * Nothing is kept between calls.
 */
import { toStartCase } from '@habitra/utils'
import { common } from '../strings'
import {
  readGuestDetails,
  type AccessCodeDevice,
  type AccessGuest,
  type DeliveryCode,
  type GuestCode,
  type GuestPass,
  type ResidentMobileCredential,
  type ResidentPinCode,
  type UnitAccess,
} from '../unitAccess'
import { isDayName } from '../weekdays'
import type { AccessGroup, AccessItem, ReservationWithAccess } from './types'

/** Who can open the doors: the resident, each guest, each delivery code and each reservation with codes of its own. */
export const getAccessGroups = (access: UnitAccess, reservations: readonly ReservationWithAccess[] = []) => [
  ...getResidentAccess(access),
  ...getGuestsAccess(access),
  ...getBuildingAccess(access),
  ...getReservationAccess(reservations),
]

/** A group, unless there is nothing in it. */
function groupOf([first, ...rest]: AccessItem[], group: Omit<AccessGroup, 'items'>): AccessGroup[] {
  // Taking the first item apart is what proves to the type checker that the list isn't empty. For
  // an empty one the result is [], which vanishes in the caller's flatMap or spread.
  return first ? [{ ...group, items: [first, ...rest] }] : []
}

export const getResidentAccess = ({ resident }: UnitAccess) =>
  groupOf(
    [...resident.pin_codes.map(getResidentPinCodeAccessItem), ...resident.mobile.map(getResidentPassAccessItem)],
    { name: common.localeStrings.my_access },
  )

export const getGuestsAccess = ({ guests = [] }: UnitAccess) =>
  guests.flatMap((guest) => {
    const { pin_codes, mobile } = guest.access
    const codes = pin_codes.map((code) => getGuestPinCodeAccessItem(guest, code))
    const passes = mobile.map((pass) => getGuestPassAccessItem(guest, pass))
    // The group carries the guest's id as `id`, while its items keep it as `guestId`, because
    // there `id` is that of the code or pass.
    const { guestId: id, ...details } = detailsOf(guest)
    return groupOf([...codes, ...passes], { name: `${guest.first_name} ${guest.last_name}`, id, ...details })
  })

/**
 * Delivery codes aren't gathered: two of them give two groups, both with the same name.
 */
export const getBuildingAccess = ({ delivery = [] }: UnitAccess) =>
  delivery.flatMap((code) => groupOf([getDeliveryAccessItem(code)], { name: DELIVERY }))

/**
 * A reservation without codes yields no group. The empty capabilities make isReadOnly true for
 * these items.
 */
export const getReservationAccess = (reservations: readonly ReservationWithAccess[]) =>
  reservations.flatMap(({ reservation, amenity: { name } }) =>
    groupOf(
      reservation.access_codes.map(({ id, code, activation_type, start_date, end_date }) => ({
        id,
        type: 'amenity',
        activationType: activation_type,
        name,
        code,
        startAt: start_date,
        endAt: end_date,
        capabilities: [],
        locations: ['property'],
        devices: [],
      })),
      { name, type: 'amenity' },
    ),
  )

const DELIVERY = 'Delivery'

/** The lock on which a code counts: the others follow it. */
export const getPrimaryLock = (devices: readonly AccessCodeDevice[]) => devices.find((device) => device.primary_lock)

export function getResidentPinCodeAccessItem(pin: ResidentPinCode): AccessItem {
  // The serial is the first non-empty one among the devices, which need not be the primary lock's.
  return {
    ...codeOf(pin),
    type: pin.locations.includes('property') ? 'resident_community' : 'resident',
    activationType: 'permanent',
    name: common.localeStrings.my_access,
    actions: pin.actions,
    serial: listOf(pin.devices).find(({ serial }) => serial)?.serial,
  }
}

export function getResidentPassAccessItem(pass: ResidentMobileCredential): AccessItem {
  // Two levels are read here: the outer credential holds the period, the pass inside it the type
  // and the key. No capabilities are set, so isReadOnly is true for the resident's own pass.
  const { credential_type, credential } = pass.credential.pass
  return {
    id: pass.id,
    type: 'resident_pass',
    activationType: pass.activation_type,
    name: 'Access Pass',
    ...periodOf(pass.credential),
    locations: pass.locations,
    devices: [],
    serial: pass.serial,
    key: credential.key,
    credentialType: credential_type,
    mobileCodeCredential: credential,
  }
}

/**
 * Later entries win in the literal, so type, activation type and name stand after the spreads.
 */
export const getGuestPinCodeAccessItem = (guest: AccessGuest, code: GuestCode): AccessItem => ({
  ...codeOf(code),
  ...detailsOf(guest),
  ...getGuestPinCodeTiming(code),
  type: code.locations.includes('property') ? 'guest_community' : 'guest',
  activationType: code.activation_type,
  name: toStartCase(code.activation_type),
})

/**
 * The credential may be null, in which case periodOf leaves both times undefined.
 */
export const getGuestPassAccessItem = (guest: AccessGuest, pass: GuestPass): AccessItem => ({
  ...detailsOf(guest),
  id: pass.id,
  type: 'guest_pass',
  activationType: pass.activation_type,
  name: toStartCase(pass.activation_type),
  ...periodOf(pass.credential),
  capabilities: pass.capabilities,
  locations: pass.locations,
  devices: [],
  credentialType: pass.model,
})

const getDeliveryAccessItem = (code: DeliveryCode): AccessItem => ({
  id: code.id,
  type: 'delivery',
  activationType: 'delivery',
  name: DELIVERY,
  code: code.code,
  startAt: code.start_at,
  endAt: code.end_at,
  capabilities: code.capabilities,
  locations: code.locations,
  devices: listOf(code.devices),
})

/** A kind of code that this version doesn't know has no times, and a day that can't be read is none. */
export function getGuestPinCodeTiming(code: GuestCode): Pick<AccessItem, 'startAt' | 'endAt' | 'repeatOn'> {
  const { recurring_start_time, recurring_end_time, recurring_repeat_on } = code
  if (code.activation_type === 'recurring') {
    // Without a list of days this stays undefined, which differs from an empty list.
    const repeatOn = recurring_repeat_on?.filter(isDayName)
    return { startAt: recurring_start_time, endAt: recurring_end_time, repeatOn }
  }
  // Only temporary codes go on from here; a permanent one, for example, gets an empty object.
  if (code.activation_type !== 'temporary') return {}
  // Two pairs of fields can hold the period. With start_at and end_at both "", the temporary_ pair
  // is taken, as it is when either is undefined. With a start_at and a null end_at the first pair
  // counts, and the end becomes "", which means no end.
  const { start_at, end_at } = code
  // The pair that isn't used may be sent along, empty.
  return start_at === undefined || end_at === undefined || !(start_at || end_at)
    ? { startAt: code.temporary_start_at, endAt: code.temporary_end_at }
    : { startAt: start_at, endAt: end_at ?? '' }
}

/**
 * The device list is normalised before the primary lock is looked up, so a code without devices
 * gets -1 as its deviceId instead of failing.
 */
const codeOf = ({ id, code, capabilities, locations, devices, protocol, status }: ResidentPinCode | GuestCode) => ({
  id,
  code,
  capabilities,
  locations,
  devices: listOf(devices),
  deviceId: getPrimaryLock(listOf(devices))?.id ?? -1,
  protocol,
  status,
})

/** The platform's word is taken for what opens which door only. */
const listOf = <Entry>(list: Entry[] | undefined) => list ?? []

/** An empty text stands for no limit. */
const periodOf = (credential: GuestPass['credential'] | null | undefined) => ({
  startAt: credential?.start_at || undefined,
  endAt: credential?.end_at || undefined,
})

const detailsOf = (guest: AccessGuest) => ({ guestId: guest.id, ...readGuestDetails(guest) })
