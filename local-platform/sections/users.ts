/*
 * Keeps residents' own records: profile, password, terms, communication preferences, and the
 * invitations by which new residents come in. Handlers change the resident object of the world in
 * place, after their checks, so whoever holds that object sees the new values. Accepting an
 * invitation adds a resident and empties the invitation's requirements, which is also how a used
 * invitation is recognised.
 */
import { email, either, flag, list, object, oneOf, optional, Problem, text, type Checked } from '../check'
import { found, open, Refusal, signedIn, withId } from '../router'
import type { World } from '../world'

/** What residents change themselves. */
const profileBody = object({
  first_name: text({ min: 1 }),
  last_name: text({ min: 1 }),
  email,
  mobile_phone: text({ matching: /^(\+\d{7,15})?$/, as: 'a phone number in international form, or empty' }),
})

type UserProfile = Checked<typeof profileBody> & { id: number; uuid: string; user_needs_to_accept_tos: boolean }

export type Resident = UserProfile & {
  password: string
  unit_ids: number[]
  two_factor: { enabled: boolean; secret: string; recovery_codes: string[] }
  preferences: CommunicationPreferences
}

const preferencesBody = object({
  intercom_communication_type: optional(oneOf('video', 'voice', 'none')),
  push_preferences: list(object({ preference: text({ min: 1 }), enabled: flag })),
})

/**
 * What is stored has a title and description for each push preference, which a client is shown but
 * can't send.
 */
type CommunicationPreferences = Required<Omit<Checked<typeof preferencesBody>, 'push_preferences'>> & {
  push_preferences: { preference: string; enabled: boolean; title: string; description: string }[]
}

export type Invitation = {
  token: string
  email: string
  /**
   * Still holds "password" while the invitation is open; accept empties the list.
   */
  requirements: ('password' | 'zip_code')[]
  unit_id: number
}

const minPasswordLength = 8

/**
 * Fields are picked by name so that the password, the two-factor secret and the recovery codes
 * stay out of the answers.
 */
const profileOf = (resident: Resident): UserProfile => {
  const { id, uuid, first_name, last_name, email, mobile_phone, user_needs_to_accept_tos } = resident
  return { id, uuid, first_name, last_name, email, mobile_phone, user_needs_to_accept_tos }
}

const newPassword = { password: text(), password_confirmation: text() }

/**
 * Shared by password changes and invitations. The two entries are compared first, so a short
 * password that is also mistyped is reported as a mismatch; eight characters are just enough.
 */
function checkNewPassword({ password, password_confirmation }: { password: string; password_confirmation: string }) {
  if (password !== password_confirmation) throw new Refusal(422, 'Password confirmation does not match')
  if (password.length < minPasswordLength) {
    throw new Refusal(422, `Password should be at least ${minPasswordLength} characters`)
  }
}

const sameEmail = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

function changeProfile(world: World, resident: Resident, profile: Checked<typeof profileBody>) {
  if (world.residents.some((other) => other !== resident && sameEmail(other.email, profile.email))) {
    throw new Refusal(422, 'E-mail taken', { reason: 'E-mail has already been taken' })
  }
  Object.assign(resident, profile)
}

function accept(world: World, invitation: Invitation, { password, zip_code }: { password: string; zip_code: string }) {
  const unit = withId(world.units, invitation.unit_id, 'unit')
  // The zip code is compared only if the invitation asks for it; otherwise whatever was sent is
  // ignored.
  if (invitation.requirements.includes('zip_code') && zip_code !== unit.detail.zip) {
    throw new Refusal(422, 'Zip code does not match')
  }
  world.addResident({ email: invitation.email, password, unit_ids: [unit.id] })
  // Comes last, so an attempt that fails on the unit or the zip code leaves the invitation open
  // for another try.
  invitation.requirements = []
}

const invitationOf = (world: World, token: string) =>
  found(
    world.invitations.find((each) => each.token === token),
    'invitation',
  )

/** Residents change their own record only. */
const self = (resident: Resident, id: string) => found(String(resident.id) === id ? resident : undefined, 'user')

export const userRoutes = [
  signedIn('GET /v2/users/me', ({ resident }) => profileOf(resident)),
  signedIn('GET /v1/users/me', ({ resident }) => profileOf(resident)),

  signedIn(
    'PATCH /v2/users/:id',
    { body: either(object({ current_password: text(), ...newPassword }), profileBody) },
    ({ world, resident, params, body }) => {
      const user = self(resident, params.id)
      // Of the two accepted bodies only the profile has an email, so its presence tells them
      // apart.
      if ('email' in body) {
        changeProfile(world, user, body)
      } else {
        if (body.current_password !== user.password) throw new Refusal(422, 'Current password is invalid')
        checkNewPassword(body)
        user.password = body.password
      }
      return profileOf(user)
    },
  ),

  signedIn('PATCH /v1/users/:id/accept-terms', ({ resident, params }) => {
    self(resident, params.id).user_needs_to_accept_tos = false
  }),

  open('GET /v1/invitations/:token', ({ world, params }) => {
    // A used invitation is still found, and then shows an empty list of requirements.
    const { email, requirements } = invitationOf(world, params.token)
    return { email, requirements }
  }),

  open(
    'POST /v1/invitations/:token/accept',
    { body: object({ token: text(), ...newPassword, zip_code: text(), tos_accepted: oneOf(true) }) },
    ({ world, params, body }) => {
      const invitation = invitationOf(world, params.token)
      if (body.token !== invitation.token) throw new Problem("body.token must be the invitation's")
      if (!invitation.requirements.includes('password')) throw new Refusal(422, 'Invitation already accepted')
      checkNewPassword(body)
      accept(world, invitation, body)
    },
  ),

  signedIn('GET /v2/communication-preferences', ({ resident }) => resident.preferences),

  signedIn(
    'PATCH /v2/communication-preferences',
    { body: preferencesBody },
    ({ resident: { preferences }, body: { push_preferences, ...general } }) => {
      // Changes are collected first and made only once every name is known. If the second of three
      // names is unknown, the first preference keeps its old value, too.
      const changes = push_preferences.map(({ preference, enabled }) => {
        const stored = preferences.push_preferences.find((each) => each.preference === preference)
        if (!stored) throw new Problem(`body names an unknown push preference "${preference}"`)
        return () => (stored.enabled = enabled)
      })
      changes.forEach((change) => change())
      // The push preferences were taken out of general, as assigning them here would replace the
      // stored entries and lose their titles and descriptions.
      Object.assign(preferences, general)
    },
  ),
]
