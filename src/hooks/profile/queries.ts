import { extendResult, useQueryRefresh } from '@habitra/hooks'
import { isEqual } from '@habitra/utils'
import { useMutationState, useQuery, useQueryClient } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { crashReporting } from '../../bridges/crashReporting'
import { mergeRecord, type Edit } from '../../utils/edits'
import { noteResident } from '../../utils/errands'
import {
  acceptTerms,
  getProfile,
  getProfileQueryKey,
  updateProfile,
  type PasswordChange,
  type ProfileFields,
  type ProfileUpdate,
  type UserProfile,
} from '../../utils/profile'
import { setRecord } from '../../utils/queryClient'
import { writeSurely } from '../../utils/sureWrites'
import { REREAD_LIMIT } from '../../utils/timeLimit'
import { useToldMutation } from '../useToldMutation'
import { useSetUserAcceptedTosTrue } from './acceptedTos'

export function useProfileQuery() {
  const query = useQuery({
    queryKey: getProfileQueryKey(),
    queryFn: ({ signal }) => getProfile({ signal }),
    enabled: useAtomValue(AuthAtom) === 'AUTHENTICATED',
  })
  return extendResult(query, useQueryRefresh(query))
}

type ProfileChange = { id: number } & ({ edit: Edit<ProfileFields> } | PasswordChange)

/** What the banner says. */
interface Texts {
  failed?: (error: Error) => string
  /** For when nobody can tell whether the change was saved. */
  unclear?: string
}

/** Every screen with the resident's name follows the reply at once. */
export function useProfileMutation(texts?: Texts) {
  const client = useQueryClient()
  return useToldMutation({
    ...texts,
    subject: 'profile',
    mutationKey: getProfileQueryKey(),
    // One after the other: of two changes the later one holds.
    scope: { id: 'profile' },
    mutationFn: async ({ id, ...fields }: ProfileChange) =>
      change(id, 'edit' in fields ? mergeRecord(fields.edit, await getProfile({ timeout: REREAD_LIMIT })) : fields),
    onSuccess: (profile) => setRecord(client, getProfileQueryKey(), profile),
  })
}

/** The profile as the resident has just saved it, until the platform has answered. */
export function useSentProfile() {
  const sent = useMutationState({
    filters: { mutationKey: getProfileQueryKey(), status: 'pending' },
    select: ({ state }) => state.variables as ProfileChange,
  })
  return sent.flatMap((change) => ('edit' in change ? change.edit.after : [])).at(-1)
}

const change = (id: number, fields: ProfileUpdate) =>
  writeSurely({
    write: () => updateProfile(id, fields),
    // A password can't be read back to see whether the change was made.
    read: 'password' in fields ? undefined : () => findChanged(fields),
  })

async function findChanged(fields: ProfileUpdate) {
  const profile = await getProfile()
  return isEqual({ ...profile, ...fields }, profile) ? profile : undefined
}

/** Whether the resident has to accept new terms of service before anything else. */
export const useAreTermsDue = () => useProfileQuery().data?.user_needs_to_accept_tos === true

/** Accepts the terms of service for the signed-in resident. A failure shows a banner. */
export function useAcceptTermsMutation() {
  const client = useQueryClient()
  const { data: profile, refetch } = useProfileQuery()
  const setUserAcceptedTosTrue = useSetUserAcceptedTosTrue()
  return useToldMutation({
    subject: 'terms',
    mutationFn: () => accept(profile),
    onSuccess: () => {
      client.setQueryData<UserProfile>(
        getProfileQueryKey(),
        (cached) => cached && { ...cached, user_needs_to_accept_tos: false },
      )
      void refetch()
      // The platform knows that the terms are accepted: a phone that can't store its own note must not keep the resident out.
      setUserAcceptedTosTrue().catch(crashReporting.captureException)
    },
  })
}

const accept = (profile: UserProfile | undefined) =>
  writeSurely({
    isDoneOnce: true,
    write: () => acceptTerms(profile?.id),
    read: async () => (await getProfile()).user_needs_to_accept_tos === false || undefined,
  })

/** While somebody is signed in, crash reports tell which resident met the crash, by id alone. */
export function useSetSentryUserId() {
  const id = useSignedInId()
  useEffect(() => {
    if (id) crashReporting.setUserId(id)
  }, [id])
}

/** Notes who was signed in last: a notification that is opened after the sign-out waits for that resident. */
export function useNoteResident() {
  const id = useSignedInId()
  useEffect(() => {
    if (id) noteResident(id)
  }, [id])
}

function useSignedInId() {
  const { data: profile } = useProfileQuery()
  // The sign-out draws everything anew while the profile is still there.
  return useAtomValue(AuthAtom) === 'AUTHENTICATED' ? profile?.id : undefined
}
