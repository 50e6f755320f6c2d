import { anyAnswer, apiPath, statusOf, unauthenticated } from '../../utils/http'

export type Invitation =
  | {
      invalid?: undefined
      email: string
      /** What the resident has to supply: "password" for a new one, "zip_code"; others mean nothing here. */
      requirements: readonly string[]
    }
  /** The platform doesn't know it. */
  | { invalid: true }

export interface InvitationAcceptance {
  token: string
  password: string
  password_confirmation: string
  /** Empty when the invitation didn't ask for one. */
  zip_code: string
  tos_accepted: boolean
}

/** The body of a refusal. */
export interface ApiErrorReply {
  errors?: { description?: string }[]
}

/** `timeout` in milliseconds. */
export async function validateInvitationToken(token: string, timeout?: number): Promise<Invitation> {
  const client = await unauthenticated()
  try {
    const { data } = await client.get<Partial<Invitation> | null>(apiPath`/v1/invitations/${token}`, { timeout })
    // Any other page that answers must not sign anybody out.
    if (typeof data !== 'object' || !data || !('email' in data) || !data.email) throw new Error('No invitation')
    return { email: data.email, requirements: data.requirements ?? [] }
  } catch (error) {
    if (statusOf(error) === 404) return { invalid: true }
    throw error
  }
}

export async function acceptInvitation(acceptance: InvitationAcceptance) {
  const client = await unauthenticated()
  return client.post(apiPath`/v1/invitations/${acceptance.token}/accept`, acceptance, anyAnswer)
}
