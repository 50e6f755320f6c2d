import { useQueryRefresh } from '@habitra/hooks'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { crashReporting } from '../../bridges/crashReporting'
import { useErrorBanner } from '../../utils/banners'
import { acceptTerms, getProfile, getProfileQueryKey, updateProfile, type ProfileUpdate } from '../../utils/profile'
import { getTimeLimit } from '../../utils/queryClient'
import { useSetUserAcceptedTosTrue } from './acceptedTos'

export function useProfileQuery() {
  const query = useQuery({
    queryKey: getProfileQueryKey(),
    queryFn: (context) => getProfile({ signal: context.signal, timeout: getTimeLimit(context) }),
    enabled: useAtomValue(AuthAtom) === 'AUTHENTICATED',
  })
  return { ...query, ...useQueryRefresh(query) }
}

/** Every screen with the resident's name follows the reply at once. A failure shows a banner. */
export function useProfileMutation() {
  const client = useQueryClient()
  const showError = useErrorBanner()
  return useMutation({
    mutationFn: ({ id, ...fields }: ProfileUpdate & { id: number }) => updateProfile(id, fields),
    onSuccess: async (profile) => {
      // A read that began earlier would bring the old record back.
      await client.cancelQueries({ queryKey: getProfileQueryKey() })
      client.setQueryData(getProfileQueryKey(), profile)
    },
    onError: () => showError(),
  })
}

/** Accepts the terms of service for the signed-in resident. A failure shows a banner. */
export function useAcceptTermsMutation() {
  const { data: profile, refetch } = useProfileQuery()
  const showError = useErrorBanner()
  const setUserAcceptedTosTrue = useSetUserAcceptedTosTrue()
  return useMutation({
    mutationFn: () => acceptTerms(profile?.id),
    onSuccess: async () => {
      await setUserAcceptedTosTrue()
      void refetch()
    },
    onError: () => showError(),
  })
}

/** While somebody is signed in, crash reports tell which resident met the crash, by id alone. */
export function useSetSentryUserId() {
  const { data: profile } = useProfileQuery()
  // The sign-out draws everything anew while the profile is still there.
  const id = useAtomValue(AuthAtom) === 'AUTHENTICATED' && profile?.id
  useEffect(() => {
    if (id) crashReporting.setUserId(id)
  }, [id])
}
