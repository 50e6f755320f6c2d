import { apiPath, authenticated } from '../http'
import { readableRecord } from '../readableRecords'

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

interface PasswordChange {
  current_password: string
  password: string
  password_confirmation: string
}

export type ProfileUpdate = Partial<UserProfile> | PasswordChange

export async function getProfile(signal?: AbortSignal) {
  const api = await authenticated()
  const reply = await api.get<UserProfile>('/v1/users/me', { signal })
  return { ...reply, data: readableRecord('profile', reply.data, ({ id }) => typeof id === 'number') }
}

export async function updateProfile(userId: number, fields: ProfileUpdate) {
  const path = apiPath`/v2/users/${userId}`
  const api = await authenticated()
  const { data } = await api.patch<UserProfile>(path, fields)
  return data
}

export async function acceptTerms(userId: number | undefined) {
  if (!userId) throw new Error('Unable to accept terms with no userId')
  const path = apiPath`/v1/users/${userId}/accept-terms`
  const api = await authenticated()
  return api.patch<unknown>(path)
}
