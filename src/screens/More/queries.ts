import { extendResult } from '@habitra/hooks'
import { isEqual } from '@habitra/utils'
import { useMutationState, useQuery, useQueryClient } from '@tanstack/react-query'
import { useToldMutation } from '../../hooks/useToldMutation'
import { readForSave } from '../../utils/edits'
import { setRecord } from '../../utils/queryClient'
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
  return extendResult(query, { data: updates.reduce(withUpdate, query.data) })
}

/**
 * The record shows a change at once, and no longer when it has failed, of which a banner tells. One save runs at a time,
 * so that none undoes another.
 */
export function useUpdateCommunicationPreferencesMutation() {
  const client = useQueryClient()
  const queryKey = communicationPreferencesQueryKey
  return useToldMutation({
    subject: 'communication-preferences',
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
    onSuccess: (held, update) =>
      setRecord<CommunicationPreferences>(client, queryKey, (record) => withUpdate(held ?? record, update)),
    onSettled: (_done, error) => {
      // While another save is on its way, the answer would be older than that.
      if (client.isMutating({ mutationKey }) > 1) return
      const hasFailed = error ?? client.getMutationCache().find({ mutationKey, status: 'error' })
      if (hasFailed || !client.getQueryData(queryKey)) void client.invalidateQueries({ queryKey })
    },
  })
}
