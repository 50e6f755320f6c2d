import { isEqual } from '@habitra/utils'
import { useMutation, useMutationState, useQuery, useQueryClient } from '@tanstack/react-query'
import { useErrorBanner } from '../../utils/banners'
import { readForSave } from '../../utils/edits'
import { writeSurely } from '../../utils/sureWrites'
import {
  getCommunicationPreferences,
  updateCommunicationPreferences,
  type CommunicationPreferences,
  type CommunicationPreferencesUpdate,
} from './communicationPreferences'
import { getWholeUpdate, withUpdate } from './preferences'

export const communicationPreferencesQueryKey = ['communication-preferences']
const mutationKey = communicationPreferencesQueryKey

/** What the platform holds, with the changes that are on their way to it. */
export function useCommunicationPreferencesQuery() {
  const query = useQuery({
    queryKey: communicationPreferencesQueryKey,
    queryFn: () => getCommunicationPreferences(),
  })
  const updates = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => state.variables as CommunicationPreferencesUpdate,
  })
  return { ...query, data: updates.reduce(withUpdate, query.data) }
}

/**
 * The record shows a change at once, and no longer when it has failed, of which a banner tells. One save runs at a time,
 * so that none undoes another.
 */
export function useUpdateCommunicationPreferencesMutation() {
  const client = useQueryClient()
  const { showError, withdrawError } = useErrorBanner()
  const queryKey = communicationPreferencesQueryKey
  return useMutation({
    mutationKey,
    scope: { id: 'communication-preferences' },
    mutationFn: async (update: CommunicationPreferencesUpdate) => {
      // The other switches stay as the platform has them by now.
      const held = update.push && (await readForSave(getCommunicationPreferences))
      await writeSurely({
        write: () => updateCommunicationPreferences(getWholeUpdate(held, update)),
        read: async () => {
          const stored = await getCommunicationPreferences()
          return isEqual(withUpdate(stored, update), stored) || undefined
        },
      })
      return held
    },
    onMutate: () => withdrawError(),
    onSuccess: async (held, update) => {
      // A read that began earlier would bring the old record back.
      await client.cancelQueries({ queryKey })
      client.setQueryData<CommunicationPreferences>(queryKey, (record) => withUpdate(held ?? record, update))
    },
    onError: () => showError(),
    onSettled: (_done, error) => {
      // While another save is on its way, the answer would be older than that.
      if (client.isMutating({ mutationKey }) > 1) return
      const hasFailed = error ?? client.getMutationCache().find({ mutationKey, status: 'error' })
      if (hasFailed || !client.getQueryData(queryKey)) void client.invalidateQueries({ queryKey })
    },
  })
}
