import { listOf, readableRecord, readableRecords, toText } from '../readableRecords'
import type { AccessCodeDevice, AccessLocations, UnitAccess } from './types'

type Sent<Entry> = Entry[] | null | undefined

interface Key {
  locations: AccessLocations
  devices?: AccessCodeDevice[]
}

/** Whatever opens a door has to say which: every screen with doors asks for it. */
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

const texts = new Set([
  'first_name',
  'last_name',
  'email',
  'phone',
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

/** Any other member that can't be read is empty: what it belongs to may open a door all the same. */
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

/** The resident's own keys. That there are some is known even when none of them can be read. */
function readableOwnKeys(sent: UnitAccess['resident'] | null | undefined): UnitAccess['resident'] {
  const keys = readableKeys(sent)
  const hasNone = typeof (sent ?? {}) === 'object' && isNone(sent?.pin_codes) && isNone(sent?.mobile)
  return { ...sent, ...keys, isUnreadable: !hasNone && keys.pin_codes.length + keys.mobile.length === 0 }
}

const isNone = (list: unknown) => (Array.isArray(list) ? list.length === 0 : (list ?? null) === null)

/** The record with a list wherever there should be one, and without the entries that can't be read. */
export function readableAccess(sent: UnitAccess): UnitAccess {
  const access = readableRecord('access', sent)
  return {
    ...access,
    resident: readableOwnKeys(access.resident),
    guests: readableRecords(
      'guests',
      listOf(access.guests),
      ({ id }) => Boolean(id),
      (guest) => ({ ...withReadableMembers(guest), access: readableKeys(guest.access) }),
    ),
    delivery: readable('delivery codes', access.delivery),
  }
}
