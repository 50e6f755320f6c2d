import { skipToken, useMutation, useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query'
import { useErrorBanner, useSuccessBanner } from '../../utils/banners'
import { storeQueryKeys } from '../../utils/storage'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import {
  clearUserPreferences,
  getDashboardWidgetKey,
  getIsLayoutKnownQueryKey,
  getUserPreferences,
  isLayoutUnread,
  setUserPreferences,
  type UserPreferences,
} from '../../utils/userPreferences'

/** The first member is itself a list, so that invalidating all values that the phone stores leaves the preferences alone. */
export const getUserPreferenceQueryKey = (unitId: number | undefined) =>
  [storeQueryKeys.detail('userPreferences'), unitId] as const

const POLL = 60_000

/** How the home screen of the current unit is laid out. */
export function useUserPreferences<Data = UserPreferences>(
  options?: Pick<UseQueryOptions<UserPreferences, Error, Data>, 'select' | 'notifyOnChangeProps'>,
) {
  const unitId = useUnitId()
  return useQuery({
    ...options,
    queryKey: getUserPreferenceQueryKey(unitId),
    queryFn: () => {
      if (!unitId) throw new Error('No unit to read preferences of')
      return getUserPreferences(unitId)
    },
    enabled: Boolean(unitId),
    gcTime: Infinity,
    // While the platform can't be reached and the phone's own copy stands in, not every new screen asks again.
    staleTime: () => (isLayoutUnread(unitId) ? POLL : 5000),
    refetchInterval: POLL,
    // Without a connection the phone's own copy is read.
    networkMode: 'always',
    // Reading also sends the edits that were made without a connection.
    refetchOnReconnect: 'always',
  })
}

/** Whether `useUserPreferences` gives what the platform holds, not only what this phone kept from an earlier run. */
export function useIsLayoutKnown() {
  const { data = false } = useQuery<boolean>({
    queryKey: getIsLayoutKnownQueryKey(useUnitId()),
    queryFn: skipToken,
  })
  return data
}

interface Texts {
  /** Without it a success is silent. */
  done?: string
  /** Empty for a change that the resident hasn't asked for: its failure is silent. */
  failed: string
}

/** The record before the change. */
interface Replaced {
  previous: UserPreferences | undefined
}

/** Shows the changed record at once. A failure shows a banner and brings the earlier record back. */
function usePreferencesMutation<Variables extends { preferences: UserPreferences }>(
  getTexts: (variables: Variables) => Texts,
) {
  const client = useQueryClient()
  const unitId = useUnitId()
  const queryKey = getUserPreferenceQueryKey(unitId)
  const showSuccess = useSuccessBanner()
  const { showError, withdrawError } = useErrorBanner('dashboard')
  const mutation = useMutation({
    mutationFn: ({ preferences, previous }: Variables & Replaced) => setUserPreferences(unitId, preferences, previous),
    onSuccess: (_done, variables) => {
      const { done } = getTexts(variables)
      if (done) showSuccess(done)
    },
    onError: (_error, variables) => {
      const { failed } = getTexts(variables)
      if (failed) showError(failed)
      client.setQueryData(queryKey, variables.previous)
    },
    onSettled: () => void client.invalidateQueries({ queryKey }),
  })

  /** Not in `onMutate`, which runs later: the next edit has to start from the record with this edit. */
  const show = (given: Variables): Variables & Replaced => {
    const variables = { ...given, preferences: withPlaced(given.preferences) }
    withdrawError()
    void client.cancelQueries({ queryKey })
    const previous = client.getQueryData<UserPreferences>(queryKey)
    client.setQueryData(queryKey, variables.preferences)
    return { ...variables, previous }
  }
  return {
    ...mutation,
    mutate: (variables: Variables) => mutation.mutate(show(variables)),
    mutateAsync: (variables: Variables) => mutation.mutateAsync(show(variables)),
  }
}

/**
 * Notes the record's widgets as placed. Otherwise the dashboard would do so later in a request of its own, and with it send a
 * layout again that the platform may have refused.
 */
function withPlaced({ dashboard, ...preferences }: UserPreferences): UserPreferences {
  const primaryWidgets = [...new Set([...dashboard.primaryWidgets, ...dashboard.widgets.map(getDashboardWidgetKey)])]
  return { ...preferences, dashboard: { ...dashboard, primaryWidgets } }
}

export const useSetUserPreferences = () =>
  usePreferencesMutation(
    (texts: { preferences: UserPreferences; onSuccessMessage?: string; onErrorMessage?: string }) => ({
      done: texts.onSuccessMessage,
      failed: texts.onErrorMessage ?? common.localeStrings.preferences_update_error,
    }),
  )

/** For a record with one widget more or less. */
export const useUpdateWidgetsMutation = () =>
  usePreferencesMutation(({ updateType }: { preferences: UserPreferences; updateType: 'add' | 'remove' }) => {
    const { added_to_dashboard, removed_from_dashboard, failed_to_add, failed_to_remove } = common.localeStrings
    return updateType === 'add'
      ? { done: added_to_dashboard, failed: failed_to_add }
      : { done: removed_from_dashboard, failed: failed_to_remove }
  })

/** Drops the phone's copy and reads the platform's record again. */
export function useClearUserPreferences() {
  const client = useQueryClient()
  const unitId = useUnitId()
  return useMutation({
    mutationFn: () => clearUserPreferences(unitId),
    onSuccess: () => void client.invalidateQueries({ queryKey: getUserPreferenceQueryKey(unitId) }),
  })
}
