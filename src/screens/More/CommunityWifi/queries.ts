import { useQueryClient, type MutationKey } from '@tanstack/react-query'
import { useSetCommunityWifiAcceptance } from '../../../hooks/communityWifi'
import { getUnitsQueryKey } from '../../../hooks/units'
import { useToldMutation } from '../../../hooks/useToldMutation'
import { useErrorBanner, useSuccessBanner } from '../../../utils/banners'
import { statusOf } from '../../../utils/http'
import { writeSurely } from '../../../utils/sureWrites'
import { unitsApi, useUnitId, type CommunityWifiRecord } from '../../../utils/units'
import { enrollCommunityWifi, updateCommunityWifiPassword } from './api'
import { localeStrings, type TextKey } from './strings'

interface WifiChange<Variables> {
  mutationKey?: MutationKey
  request: (variables: Variables) => Promise<unknown>
  /** Whether the network shows what was asked for. */
  isDone: (wifi: CommunityWifiRecord, variables: Variables) => boolean
  onDone: () => void
  failed: TextKey
  /** For a reply that got lost, when nobody can tell what has become of the request. */
  unanswered: TextKey
}

/** Ends with the network read again, so that what follows shows the change. A failure shows a banner. */
function useWifiMutation<Variables = void>({
  mutationKey,
  request,
  isDone,
  onDone,
  failed,
  unanswered,
}: WifiChange<Variables>) {
  const client = useQueryClient()
  const unitId = useUnitId()
  const readAgain = () => client.invalidateQueries({ queryKey: getUnitsQueryKey() })

  const findDone = async (variables: Variables) => {
    const { records } = await unitsApi.getUnits()
    const wifi = records.find(({ id }) => id === unitId)?.group.community_wifi
    return wifi && isDone(wifi, variables) ? wifi : undefined
  }
  return useToldMutation({
    banner: useErrorBanner('community-wifi'),
    mutationKey,
    mutationFn: (variables: Variables) =>
      writeSurely({ write: () => request(variables), read: () => findDone(variables) }),
    onSuccess: async () => {
      await readAgain()
      onDone()
    },
    failed: (error) => localeStrings[statusOf(error) === undefined ? unanswered : failed],
    onError: () => void readAgain(),
  })
}

export const getEnrollKey = (unitId: number | undefined) => ['community-wifi-enrollment', unitId] as const

export function useEnrollMutation() {
  const unitId = useUnitId()
  const { mutate: accept } = useSetCommunityWifiAcceptance()
  return useWifiMutation({
    mutationKey: getEnrollKey(unitId),
    request: enrollCommunityWifi,
    isDone: ({ enrolled }) => enrolled,
    onDone: accept,
    failed: 'not_enrolled',
    unanswered: 'enrollment_unanswered',
  })
}

export function useWifiPasswordMutation() {
  const showSuccess = useSuccessBanner()
  return useWifiMutation({
    request: (newPassword: string) => updateCommunityWifiPassword({ pre_shared_key: newPassword, password: '' }),
    isDone: ({ resident_psk }, newPassword) => resident_psk === newPassword,
    onDone: () => showSuccess(localeStrings.new_pwd_saved),
    failed: 'pwd_not_saved',
    unanswered: 'pwd_unanswered',
  })
}
