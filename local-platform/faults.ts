import { isRecord } from './check'
import type { World } from './world'

export type Received = { method: string; path: string; query: unknown; body: unknown; at: string }

/** What goes wrong with a call. Without any of the optional members but `times`, nothing does. */
export type Fault = {
  // Method and path below /api; `*` stands for anything: "GET /v3/units/*/devices", "* /v1/resident-notifications*".
  on: string
  /** How many calls it holds for; absent = until cleared. */
  times?: number
  /** Milliseconds before anything else happens; a call that is given up meanwhile is not carried out. */
  delay?: number
  /** The connection closes without a reply, and the call is not carried out. */
  noReply?: boolean
  /** This reply, and the call is not carried out. */
  status?: number
  body?: unknown
  /** The call is carried out, but its reply breaks off halfway. */
  cutOff?: boolean
  /** Members to overwrite in the reply, by their path: `{ 'records.0.id': 'x' }`. */
  change?: Record<string, unknown>
  /** Members to leave out of the reply, by their path. */
  remove?: string[]
}

const escaped = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&')

export const matches = (pattern: string, method: string, path: string) =>
  new RegExp(`^${escaped(pattern).replaceAll('*', '.*')}$`).test(`${method} ${path}`)

export function takeFault({ faults }: World, method: string, path: string): Fault | undefined {
  const fault = faults.find(({ on }) => matches(on, method, path))
  if (fault?.times !== undefined) {
    fault.times -= 1
    if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1)
  }
  return fault
}

const holderOf = (reply: unknown, path: string[]) =>
  path.reduce<unknown>((holder, name) => (holder as Record<string, unknown> | undefined)?.[name], reply)

function edit(reply: unknown, path: string, change: (holder: Record<string, unknown>, name: string) => void) {
  const names = path.split('.')
  const holder = holderOf(reply, names.slice(0, -1))
  if (!isRecord(holder) && !Array.isArray(holder)) throw new Error(`A fault names "${path}", which the reply hasn't`)
  change(holder as Record<string, unknown>, names[names.length - 1] ?? '')
}

/** The reply, in JSON, as a fault malforms it. */
export function malformed(json: string, { change = {}, remove = [] }: Fault): string {
  const reply: unknown = JSON.parse(json)
  for (const [path, value] of Object.entries(change)) edit(reply, path, (holder, name) => (holder[name] = value))
  for (const path of remove)
    edit(reply, path, (holder, name) => (Array.isArray(holder) ? holder.splice(Number(name), 1) : delete holder[name]))
  return JSON.stringify(reply)
}
