import type { Check } from './check'
import type { Session } from './sections/sessions'
import type { Unit } from './sections/units'
import type { Resident } from './sections/users'
import type { World } from './world'

/** A reply other than success. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly body: object = { errors: [{ description: message }] },
  ) {
    super(message)
  }
}

/** Throws the 404 of a record that isn't there or isn't the resident's. */
export function found<T>(record: T | undefined | null, what: string): T {
  if (record === undefined || record === null) throw new Refusal(404, `No such ${what}`)
  return record
}

/** The record with this id, which paths have as a text, or the 404. */
export const withId = <T extends { id: number | string }>(records: readonly T[], id: number | string, what: string) =>
  found(
    records.find((record) => String(record.id) === String(id)),
    what,
  )

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'
/** Method and path below /api, such as "GET /v1/units/:unitId". */
type Address = `${Method} /${string}`

type ParamNames<P extends string> = P extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamNames<Rest>
  : P extends `${string}:${infer Name}`
    ? Name
    : never

type Call<P extends string, B, Q> = {
  world: World
  params: Record<ParamNames<P>, string>
  body: B
  query: Q
  headers: Record<string, string | string[] | undefined>
  /** Runs once the reply has gone out: what the home does next must not overtake it. */
  afterReply: (action: () => void) => void
}

type Expected<B, Q> = { body?: Check<B>; query?: Check<Q> }

/** Who may call: anybody, a resident, or a resident of the unit in the path. */
type Callers = { anybody: object; resident: { resident: Resident; session: Session } }
type UnitCaller = Callers['resident'] & { unit: Unit }

type AnyCall = Call<string, unknown, unknown> & Partial<UnitCaller>
export type Route = {
  method: Method
  path: string
  caller: 'outside' | 'anybody' | 'resident' | 'unit'
  expected: Expected<unknown, unknown>
  /** What it returns is the reply's JSON; nothing gives 204. */
  run: (call: AnyCall) => unknown
}

type Define<Caller> = {
  <P extends Address>(address: P, run: (call: Call<P, undefined, object> & Caller) => unknown): Route
  <P extends Address, B = undefined, Q = object>(
    address: P,
    expected: Expected<B, Q>,
    run: (call: Call<P, B, Q> & Caller) => unknown,
  ): Route
}

const define =
  (caller: Route['caller']) =>
  (address: Address, ...rest: [Route['run']] | [Route['expected'], Route['run']]): Route => {
    const [method, path] = address.split(' ') as [Method, string]
    const [expected, run] = rest.length === 2 ? rest : [{}, rest[0]]
    return { method, path, caller, expected, run }
  }

/** A call to an outside service: not below /api, and without the app's headers. */
export const outside = define('outside') as Define<object>
/** Needs no token. */
export const open = define('anybody') as Define<object>
/** Needs a resident's token. */
export const signedIn = define('resident') as Define<Callers['resident']>
/** Needs a token of a resident of the unit that `:unitId` names. */
export const inUnit = define('unit') as Define<UnitCaller>
