import { readableRecord, readableRecords } from '../readableRecords'
import type { AccessCodeDevice, AccessLocations, UnitAccess } from './types'

type Sent<Entry> = Entry[] | null | undefined

/** The home opens with this record only: what should be a list and isn't costs no more than that list. */
const listOf = <Entry>(sent: Sent<Entry>) => (Array.isArray(sent) ? sent : [])

interface Key {
  locations: AccessLocations
  devices?: AccessCodeDevice[]
}

/** Whatever opens a door has to say which: every screen with doors asks for it. */
const readable = <Entry extends Key>(what: string, entries: Sent<Entry>) =>
  readableRecords(what, listOf(entries), ({ locations }) => Array.isArray(locations)).map((entry) =>
    entry.devices
      ? { ...entry, devices: readableRecords('locks of a code', listOf(entry.devices), () => true) }
      : entry,
  )

const readableKeys = <Code extends Key, Pass extends Key>(
  keys: { pin_codes: Sent<Code>; mobile: Sent<Pass> } | null | undefined,
) => ({ pin_codes: readable('PIN codes', keys?.pin_codes), mobile: readable('mobile credentials', keys?.mobile) })

/** The record with a list wherever there should be one, and without the entries that can't be read. */
export function readableAccess(sent: UnitAccess): UnitAccess {
  const access = readableRecord('access', sent)
  return {
    ...access,
    resident: { ...access.resident, ...readableKeys(access.resident) },
    guests: readableRecords('guests', listOf(access.guests), ({ id }) => Boolean(id)).map((guest) => ({
      ...guest,
      access: readableKeys(guest.access),
    })),
    delivery: readable('delivery codes', access.delivery),
  }
}
