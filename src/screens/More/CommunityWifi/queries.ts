import { isEqual } from '@habitra/utils'
import { useQueryClient, type MutationKey } from '@tanstack/react-query'
import { useUpdateInfinitePaginatedResponseCallback } from '../../../hooks/cachedLists'
import { useSetCommunityWifiAcceptance } from '../../../hooks/communityWifi'
import { getUnitsQueryKey } from '../../../hooks/units'
import { useToldMutation } from '../../../hooks/useToldMutation'
import { useSuccessBanner } from '../../../utils/banners'
import { readSurely, writeSurely } from '../../../utils/sureWrites'
import { briefly } from '../../../utils/timeLimit'
import { unitsApi, useUnitId, type CommunityWifiRecord, type UnitListEntry } from '../../../utils/units'
import { enrollCommunityWifi, updateCommunityWifiPassword } from './api'
import { localeStrings, type TextKey } from './strings'

interface WifiChange<Variables> {
  mutationKey?: MutationKey
  /** Another resident of the home may have done it, and a second request could cost twice. */
  isDoneOnce?: boolean
  request: (variables: Variables) => Promise<unknown>
  /** What the network shows once it is done. */
  toChange: (variables: Variables) => Partial<CommunityWifiRecord>
  /** `read` ends when the network has been read again. */
  onDone: (read: Promise<void>) => Promise<void> | void
  failed: TextKey
  /** For a reply that got lost, when nobody can tell what has become of the request. */
  unanswered: TextKey
}

/** The network shows the change at once. A failure shows a banner. */
function useWifiMutation<Variables = void>({
  mutationKey,
  isDoneOnce = false,
  request,
  toChange,
  onDone,
  failed,
  unanswered,
}: WifiChange<Variables>) {
  const client = useQueryClient()
  const unitId = useUnitId()
  const readAgain = () => client.invalidateQueries({ queryKey: getUnitsQueryKey() })
  const showInList = useUpdateInfinitePaginatedResponseCallback(
    getUnitsQueryKey(),
    (unit: UnitListEntry, _index, change: Partial<CommunityWifiRecord>) => {
      const wifi = unit.id === unitId && unit.group.community_wifi
      return wifi ? { ...unit, group: { ...unit.group, community_wifi: { ...wifi, ...change } } } : unit
    },
  )

  const findDone = async (variables: Variables) => {
    const { records } = await unitsApi.getUnits()
    const wifi = records.find(({ id }) => id === unitId)?.group.community_wifi
    return wifi && isEqual({ ...wifi, ...toChange(variables) }, wifi) ? wifi : undefined
  }
  return useToldMutation({
    subject: 'community-wifi',
    mutationKey,
    // One after the other: of two passwords the later one holds.
    scope: { id: 'community-wifi' },
    mutationFn: async (variables: Variables) => {
      // Nothing is ordered unseen, such as on the return to the app, whose timers have stood still.
      const done = isDoneOnce && (await readSurely(() => findDone(variables)))
      return done || writeSurely({ write: () => request(variables), read: () => findDone(variables) })
    },
    onSuccess: (_reply, variables) => {
      showInList(toChange(variables))
      return onDone(readAgain())
    },
    failed: localeStrings[failed],
    unclear: localeStrings[unanswered],
    onError: () => void readAgain(),
  })
}

export const getEnrollKey = (unitId: number | undefined) => ['community-wifi-enrollment', unitId] as const

export function useEnrollMutation() {
  const unitId = useUnitId()
  const { mutate: accept } = useSetCommunityWifiAcceptance()
  return useWifiMutation({
    mutationKey: getEnrollKey(unitId),
    isDoneOnce: true,
    request: enrollCommunityWifi,
    toChange: () => ({ enrolled: true }),
    onDone: async (read) => {
      await briefly(read) // The network may have got its password only now.
      accept()
    },
    failed: 'not_enrolled',
    unanswered: 'enrollment_unanswered',
  })
}

export function useWifiPasswordMutation() {
  const showSuccess = useSuccessBanner()
  return useWifiMutation({
    request: (newPassword: string) => updateCommunityWifiPassword({ pre_shared_key: newPassword, password: '' }),
    toChange: (newPassword) => ({ resident_psk: newPassword }),
    onDone: () => showSuccess(localeStrings.new_pwd_saved),
    failed: 'pwd_not_saved',
    unanswered: 'pwd_unanswered',
  })
}
