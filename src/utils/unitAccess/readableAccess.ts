import { listOf, readableRecord, readableRecords, toText } from '../readableRecords'
import { sentGuestFieldNames } from './guestFields'
import type { AccessCodeDevice, AccessConfig, AccessGuest, AccessLocations, GuestCode, UnitAccess } from './types'

type Sent<Entry> = Entry[] | null | undefined

interface Key {
  locations: AccessLocations
  devices?: AccessCodeDevice[]
}

/** Leaves out codes and passes that don't say in `locations` which doors they open: every screen with doors needs that. */
const readable = <Entry extends Key>(what: string, entries: Sent<Entry>) =>
  readableRecords(
    what,
    listOf(entries),
    ({ locations }) => Array.isArray(locations),
    (entry) => ({
      ...withReadableMembers({ activation_type: undefined, ...entry }),
      ...('devices' in entry && { devices: readableRecords('locks of a code', listOf(entry.devices), () => true) }),
    }),
  )

const texts = new Set<string>([
  ...sentGuestFieldNames,
  'activation_type',
  'code',
  'start_at',
  'end_at',
  'temporary_start_at',
  'temporary_end_at',
  'recurring_start_time',
  'recurring_end_time',
])
const lists = new Set(['capabilities', 'recurring_repeat_on'])

/** Empties members that can't be read, instead of leaving out the whole code, pass or guest, which may still open a door. */
function withReadableMembers<Entry extends object>(entry: Entry): Entry {
  const members = Object.entries(entry).map(([name, value]: [string, unknown]) => {
    if (texts.has(name)) return [name, toText(value) ?? '']
    return [name, lists.has(name) && !Array.isArray(value) ? [] : value]
  })
  return Object.fromEntries(members) as Entry
}

const readableKeys = <Code extends Key, Pass extends Key>(
  keys: { pin_codes: Sent<Code>; mobile: Sent<Pass> } | null | undefined,
) => ({ pin_codes: readable('PIN codes', keys?.pin_codes), mobile: readable('mobile credentials', keys?.mobile) })

/** `isUnreadable` tells a resident whose keys can't be read from a resident without keys. */
function readableOwnKeys(sent: UnitAccess['resident'] | null | undefined): UnitAccess['resident'] {
  const keys = readableKeys(sent)
  return { ...sent, ...keys, isUnreadable: !sent || isUnreadable(sent, keys) }
}

/** A guest whose keys can't be read must still stand in the list: a code of unknown kind takes the place of those keys. */
function readableGuestKeys(id: number, sent: AccessGuest['access'] | null | undefined): AccessGuest['access'] {
  const keys = readableKeys(sent)
  if (!isUnreadable(sent, keys)) return keys
  const unknown = { id: -id, code: '', activation_type: '', locations: [], capabilities: [], devices: [] }
  return { pin_codes: [unknown as object as GuestCode], mobile: [] }
}

interface Keys {
  pin_codes: unknown
  mobile: unknown
}

const isUnreadable = (sent: Keys | null | undefined, read: Record<keyof Keys, unknown[]>) => {
  const hasNone = typeof (sent ?? {}) === 'object' && isNone(sent?.pin_codes) && isNone(sent?.mobile)
  return !hasNone && read.pin_codes.length + read.mobile.length === 0
}

const isNone = (list: unknown) => (Array.isArray(list) ? list.length === 0 : (list ?? null) === null)

/** A limit that is no number sets no limit, and without a readable list of code lengths every length is allowed. */
function readableConfig(sent: AccessConfig): AccessConfig {
  const members = Object.entries(sent).flatMap(([name, value]: [string, unknown]) => {
    if (!name.startsWith('max_')) return [[name, value]]
    const limit = Number(toText(value) || NaN)
    return Number.isFinite(limit) ? [[name, limit]] : []
  })
  return {
    ...(Object.fromEntries(members) as AccessConfig),
    allowed_pin_code_lengths: listOf(sent.allowed_pin_code_lengths),
  }
}

const nameless = Object.fromEntries(sentGuestFieldNames.map((name) => [name, undefined]))

/** The record with a list wherever there should be one, and without the entries that can't be read. */
export function readableAccess(sent: UnitAccess): UnitAccess {
  const access = readableRecord('access', sent)
  const guests = readableRecords(
    'guests',
    listOf(access.guests),
    ({ id }) => Boolean(id),
    (guest) => ({
      ...withReadableMembers({ ...nameless, ...guest }),
      access: readableGuestKeys(guest.id, guest.access),
    }),
  )
  return {
    ...access,
    resident: readableOwnKeys(access.resident),
    guests,
    hasUnreadGuests: !Array.isArray(access.guests) || guests.length < access.guests.length,
    delivery: readable('delivery codes', access.delivery),
    config: access.config && readableConfig(access.config),
  }
}
