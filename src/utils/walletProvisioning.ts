import { answerWith, api, apiPath, type ReadOptions } from './http'

interface ProvisioningPermissions {
  /** Whether the platform can make a pass of this resident for the unit. */
  provisioning_possible: boolean
}

/** What the phone's wallet needs to fetch the pass. */
export interface WalletPassProvisioning {
  sharingInstanceIdentifier: string
  provisioningCredentialIdentifier: string
  cardTemplateIdentifier: string
}

export const getProvisioningPermissions = (unitId: number | undefined, options?: ReadOptions) =>
  api.get<ProvisioningPermissions>(apiPath`/v1/wallet/apple/${unitId}/provisioning_permissions`, options)

type ProvisioningReply = WalletPassProvisioning & { errors?: { detail: string } }

/** A refusal can come as a success. With the developers' `code` the platform doesn't ask what phone this is. */
export async function provisionWalletPass(unitId: number, body: { code?: string } = {}) {
  const path = apiPath`/v1/wallet/apple/${unitId}/prepare_provisioning`
  const answer = answerWith<ProvisioningReply>((reply) =>
    Boolean(reply.errors ?? reply.provisioningCredentialIdentifier),
  )
  const reply = await api.post(path, body, answer)
  if (reply.errors) throw new Error(reply.errors.detail)
  return reply
}
