import { anyAnswer, answerWith, api, apiPath, type ReadOptions } from '../http'
import { hasNumericId, readableRecord, toText } from '../readableRecords'

export interface UserProfile {
  id: number
  uuid: string
  first_name: string
  last_name: string
  email: string
  /** In international form; empty for none. */
  mobile_phone: string
  user_needs_to_accept_tos: boolean
}

export interface PasswordChange {
  current_password: string
  password: string
  password_confirmation: string
}

/** What residents change themselves, all of it text. */
const profileFields = ['first_name', 'last_name', 'email', 'mobile_phone'] as const
export type ProfileFields = Pick<UserProfile, (typeof profileFields)[number]>

/** The platform takes a whole profile, or a new password, and nothing else. */
export type ProfileUpdate = ProfileFields | PasswordChange

export const getProfileQueryKey = () => ['profile'] as const

export async function getProfile(options?: ReadOptions) {
  const profile = await api.get<UserProfile>('/v1/users/me', options)
  return completed(readableRecord('profile', profile, hasNumericId))
}

/** Its texts stand on every screen. */
const completed = (profile: UserProfile): UserProfile => ({
  ...profile,
  id: Number(profile.id),
  ...Object.fromEntries(profileFields.map((name) => [name, toText(profile[name]) ?? ''])),
})

export async function updateProfile(userId: number, fields: ProfileUpdate) {
  return completed(await api.patch(apiPath`/v2/users/${userId}`, fields, answerWith<UserProfile>(hasNumericId)))
}

export async function acceptTerms(userId: number | undefined) {
  if (!userId) throw new Error('Unable to accept terms with no userId')
  const options = { timeout: ACCEPTANCE_LIMIT }
  return api.patch(apiPath`/v1/users/${userId}/accept-terms`, undefined, anyAnswer, options)
}

/** Milliseconds: the resident can do nothing else meanwhile. */
const ACCEPTANCE_LIMIT = 20_000
