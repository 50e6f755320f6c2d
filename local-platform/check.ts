/** What is wrong with a request; the message names the place. */
export class Problem extends Error {}

/** Gives the value back with its type, or throws a `Problem`. `at` is where it stands, such as "body.email". */
export type Check<T> = (value: unknown, at: string) => T
export type Checked<C> = C extends Check<infer T> ? T : never

type OptionalCheck<T> = Check<T | undefined> & { optional: true }
type Members = Record<string, Check<unknown>>
type OptionalKeys<M extends Members> = { [K in keyof M]: M[K] extends { optional: true } ? K : never }[keyof M]
type CheckedMembers<M extends Members> = { [K in Exclude<keyof M, OptionalKeys<M>>]: Checked<M[K]> } & {
  [K in OptionalKeys<M>]?: Checked<M[K]>
}

const fail = (at: string, expected: string): never => {
  throw new Problem(`${at} must be ${expected}`)
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** An object with these members and no others. */
export const object =
  <M extends Members>(members: M): Check<CheckedMembers<M>> =>
  (value, at) => {
    if (!isRecord(value)) return fail(at, 'an object')
    const unknown = Object.keys(value).find((name) => !Object.hasOwn(members, name))
    if (unknown !== undefined) throw new Problem(`${at} has an unknown member "${unknown}"`)
    const entries = Object.entries(members).map(([name, check]) => [name, check(value[name], `${at}.${name}`)] as const)
    return Object.fromEntries(entries.filter(([, member]) => member !== undefined)) as CheckedMembers<M>
  }

/** A member that may be left out. Null isn't left out. */
export const optional = <T>(check: Check<T>): OptionalCheck<T> =>
  Object.assign((value: unknown, at: string) => (value === undefined ? undefined : check(value, at)), {
    optional: true as const,
  })

export const nullable =
  <T>(check: Check<T>): Check<T | null> =>
  (value, at) =>
    value === null ? null : check(value, at)

type TextLimits = { min?: number; max?: number; matching?: RegExp; as?: string }

/** `as` says in words what `matching` asks for. Outer blanks don't count towards the length. */
export const text =
  ({ min = 0, max = Infinity, matching, as = `a text like ${matching}` }: TextLimits = {}): Check<string> =>
  (value, at) => {
    if (typeof value !== 'string') return fail(at, 'a text')
    const { length } = value.trim()
    if (length < min || length > max) return fail(at, `${min} to ${max} characters long`)
    if (matching && !matching.test(value)) return fail(at, as)
    return value
  }

export const int =
  ({ min = -Infinity, max = Infinity }: { min?: number; max?: number } = {}): Check<number> =>
  (value, at) =>
    typeof value === 'number' && Number.isInteger(value) && value >= min && value <= max
      ? value
      : fail(at, `a whole number${min > -Infinity ? ` from ${min}` : ''}${max < Infinity ? ` to ${max}` : ''}`)

export const flag: Check<boolean> = (value, at) => (typeof value === 'boolean' ? value : fail(at, 'true or false'))

export const oneOf =
  <const T extends string | number | boolean>(...choices: T[]): Check<T> =>
  (value, at) =>
    choices.find((choice) => choice === value) ?? fail(at, `one of ${choices.map((c) => JSON.stringify(c)).join(', ')}`)

export const list =
  <T>(item: Check<T>, { min = 0, max = Infinity } = {}): Check<T[]> =>
  (value, at) => {
    if (!Array.isArray(value)) return fail(at, 'a list')
    if (value.length < min || value.length > max) return fail(at, `a list of ${min} to ${max}`)
    return value.map((each, index) => item(each, `${at}[${index}]`))
  }

const attempt = <T>(check: Check<T>, value: unknown, at: string): { value: T } | { problem: string } => {
  try {
    return { value: check(value, at) }
  } catch (error) {
    if (error instanceof Problem) return { problem: error.message }
    throw error
  }
}

export const either =
  <A, B>(one: Check<A>, other: Check<B>): Check<A | B> =>
  (value, at) => {
    const first = attempt(one, value, at)
    if ('value' in first) return first.value
    const second = attempt(other, value, at)
    if ('value' in second) return second.value
    throw new Problem(`${first.problem}, or else ${second.problem}`)
  }

export const anything: Check<unknown> = (value) => value

export const anyRecord: Check<Record<string, unknown>> = (value, at) =>
  isRecord(value) ? value : fail(at, 'an object')

export const email = text({ matching: /^\S+@\S+\.\S+$/, as: 'an e-mail address' })

const isDateTime = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?(Z|[+-]\d\d:\d\d)$/

export const dateTime: Check<string> = (value, at) =>
  typeof value === 'string' && isDateTime.test(value) && !isNaN(Date.parse(value))
    ? value
    : fail(at, 'a date and time with its offset')

/** Whole numbers in a query arrive as text. */
export const intText =
  (limits?: { min?: number; max?: number }): Check<number> =>
  (value, at) =>
    int(limits)(typeof value === 'string' && /^-?\d+$/.test(value) ? Number(value) : value, at)

/** A list in a query is joined by commas. */
export const joined =
  <T>(item: Check<T>): Check<T[]> =>
  (value, at) =>
    text({ min: 1 })(value, at)
      .split(',')
      .map((each) => item(each, at))
