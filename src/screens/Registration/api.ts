import { anyAnswer, apiPath, statusOf, unauthenticated } from '../../utils/http'
import { readableRecord } from '../../utils/readableRecords'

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
  errors?: ({ description?: string } | null)[]
}

interface SentInvitation {
  email: string
  requirements?: readonly string[] | null
}

/** Any other page that answers must not sign anybody out. */
const isInvitation = ({ email, requirements }: Partial<SentInvitation>) =>
  Boolean(email) && typeof email === 'string' && Array.isArray(requirements ?? [])

/** `timeout` in milliseconds. */
export async function validateInvitationToken(token: string, timeout?: number): Promise<Invitation> {
  const client = await unauthenticated()
  try {
    const { data } = await client.get<SentInvitation>(apiPath`/v1/invitations/${token}`, { timeout })
    const { email, requirements } = readableRecord('invitation', data, isInvitation)
    return { email, requirements: requirements ?? [] }
  } catch (error) {
    if (statusOf(error) === 404) return { invalid: true }
    throw error
  }
}

export async function acceptInvitation(acceptance: InvitationAcceptance) {
  const client = await unauthenticated()
  return client.post(apiPath`/v1/invitations/${acceptance.token}/accept`, acceptance, anyAnswer)
}
