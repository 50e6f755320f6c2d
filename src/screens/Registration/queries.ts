import { useMutation, useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useTimedOut } from '../../hooks/useTimedOut'
import { useErrorBanner } from '../../utils/banners'
import { readSurely, writeSurely } from '../../utils/sureWrites'
import { acceptInvitation, validateInvitationToken, type Invitation, type InvitationAcceptance } from './api'

export const validateTokenKey = (token: string) => ['invitations', { token }]

/** Reads an invitation once, and says so when that fails. */
export function useValidateInvitationTokenQuery(token: string) {
  const { showError } = useErrorBanner('invitation')
  const query = useQuery({
    queryKey: validateTokenKey(token),
    queryFn: () => validateInvitationToken(token),
    staleTime: Infinity,
    networkMode: 'always', // Without a network it fails, instead of waiting for one.
  })
  // The third try has then had half a minute, and the resident nothing but a splash all the time.
  const isOverdue = useTimedOut(query.isPending, PATIENCE)
  const isError = query.isError || isOverdue
  const tell = useEffectEvent(() => void showError())
  useEffect(() => {
    if (isError) tell()
  }, [isError])
  return { data: query.data, isError }
}

const PATIENCE = 65_000

/** A new resident creates a password; the others have one. */
export const asksFor = (requirement: 'password' | 'zip_code', invitation: Invitation) =>
  !invitation.invalid && invitation.requirements.includes(requirement)

/** The password doesn't stay in the cache. */
export const useAcceptInvitationMutation = () => useMutation({ mutationFn: accept, gcTime: 0 })

interface Acceptance extends InvitationAcceptance {
  /** Of an earlier try that got no reply. */
  unansweredPassword?: string
}

/** Resolves to the password that holds. */
async function accept({ unansweredPassword, ...acceptance }: Acceptance) {
  const { token, password } = acceptance
  if (unansweredPassword && (await readSurely(() => isAccepted(token)))) return unansweredPassword
  await writeSurely({
    isDoneOnce: true,
    write: () => acceptInvitation(acceptance),
    read: async () => (await isAccepted(token)) || undefined,
  })
  return password
}

async function isAccepted(token: string) {
  const invitation = await validateInvitationToken(token)
  return !invitation.invalid && !asksFor('password', invitation)
}
