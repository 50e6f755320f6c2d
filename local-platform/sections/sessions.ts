/*
 * Signs residents in and out and tells whose session a bearer token belongs to. A password leads
 * either straight to a session or, with two-factor enabled, to an interim token that must come
 * back with a code. Both ways end in `startSession`, and `giveCredentials` issues the tokens there
 * as well as on refresh. Sessions, failed attempts and interim tokens all live in the world.
 */
import { randomUUID } from 'node:crypto'
import { either, object, text } from '../check'
import { isCurrentCode } from '../oneTimeCode'
import { open, Refusal, signedIn, withId } from '../router'
import type { World } from '../world'
import type { Resident } from './users'

export type Session = {
  resident_id: number
  /** The one that works; spent ones are forgotten. Null = signed out. */
  refresh_token: string | null
  /** Each lives until it expires (seconds since the epoch), whatever becomes of the session meanwhile. */
  access: { token: string; expires: number }[]
  push_device?: { notification_token: string; platform: 'android' | 'ios' }
}

const lifetimeSeconds = 3600
/** In a row; then the account stays shut until the next fresh world. */
const allowedFailures = 5

function giveCredentials(session: Session) {
  const [access_token, refresh_token] = [randomUUID(), randomUUID()]
  const expires = Math.floor(Date.now() / 1000) + lifetimeSeconds
  // Overwriting it spends the previous refresh token, while earlier entries in `access` stay valid
  // until they expire.
  session.refresh_token = refresh_token
  session.access.push({ token: access_token, expires })
  return { data: { access_token, refresh_token, expires } }
}

function startSession(world: World, resident_id: number) {
  const session: Session = { resident_id, refresh_token: null, access: [] }
  world.sessions.push(session)
  return giveCredentials(session)
}

function signInWithPassword(world: World, { password, ...account }: { email: string; password: string }) {
  const email = account.email.toLowerCase()
  const failures = world.failedSignIns.get(email) ?? 0
  // Counted per lower-cased address, known or not. Attempts 1 to 5 are checked; after five
  // failures the sixth gets 403 even with the right password.
  if (failures >= allowedFailures) throw new Refusal(403, 'Too many attempts')
  const resident = world.residents.find((each) => each.email.toLowerCase() === email)
  // For an unknown address `resident?.password` is undefined, so it ends in the same refusal as a
  // wrong password.
  if (resident?.password !== password) {
    world.failedSignIns.set(email, failures + 1)
    throw new Refusal(422, 'Wrong e-mail or password')
  }
  world.failedSignIns.delete(email)
  if (resident.unit_ids.length === 0) throw new Refusal(401, 'Not moved in yet')
  if (!resident.two_factor.enabled) return startSession(world, resident.id)
  const tfa_api_token = randomUUID()
  world.secondFactors.set(tfa_api_token, resident.id)
  return { data: { tfa_api_token } }
}

function acceptsCode({ two_factor }: Resident, code: string) {
  if (isCurrentCode(two_factor.secret, code)) return true
  // A recovery code works once: filtering it out shortens the list, which is how a match is
  // recognized. An unknown code leaves the length as it was and gives false.
  const unused = two_factor.recovery_codes.filter((each) => each !== code)
  const accepted = unused.length < two_factor.recovery_codes.length
  two_factor.recovery_codes = unused
  return accepted
}

function signInWithCode(world: World, { tfa_api_token, token }: { tfa_api_token: string; token: string }) {
  const resident = world.residents.find(({ id }) => id === world.secondFactors.get(tfa_api_token))
  if (!resident || !acceptsCode(resident, token)) throw new Refusal(422, 'Code refused')
  // Dropped only after the code was accepted, so a mistyped code can be entered again with the
  // same token.
  world.secondFactors.delete(tfa_api_token)
  return startSession(world, resident.id)
}

export const sessionRoutes = [
  open(
    'POST /v1/sessions',
    { body: either(object({ tfa_api_token: text(), token: text() }), object({ email: text(), password: text() })) },
    ({ world, body }) => ('email' in body ? signInWithPassword(world, body) : signInWithCode(world, body)),
  ),

  open('POST /v1/tokens', { body: object({}) }, ({ world, headers }) => {
    const token = headers['authorization-x-refresh']
    // A signed-out session holds null and is passed over. The refreshed session is the same
    // object, so it keeps its `push_device`.
    const session = world.sessions.find(({ refresh_token }) => refresh_token !== null && refresh_token === token)
    if (!session) throw new Refusal(401, 'Refresh token not accepted')
    return giveCredentials(session)
  }),

  // The access token lives on until it expires.
  signedIn('DELETE /v2/sessions', ({ session }) => {
    session.refresh_token = null
  }),
]

/** The session of a bearer token that holds now. */
export function currentSession(world: World, authorization: string | undefined) {
  const isValid = ({ token, expires }: Session['access'][number]) =>
    authorization === `Bearer ${token}` && expires > Date.now() / 1000
  // `expires` is in seconds, hence the division of `Date.now()` in `isValid`. A session may hold
  // several valid tokens, and one match is enough.
  const session = world.sessions.find(({ access }) => access.some(isValid))
  if (!session) throw new Refusal(401, 'Bearer token missing, unknown or expired')
  return { session, resident: withId(world.residents, session.resident_id, 'resident') }
}
