import { extendResult } from '@habitra/hooks'
import { useMutation } from '@tanstack/react-query'
import {
  defaultAwayModeWithoutSettings,
  storedAwayMode,
  type AwayModeMap,
  type AwayModeRecord,
} from '../../utils/awayMode'
import { useChangeStored, useStored } from '../../utils/storage'
import { useUnitId } from '../../utils/units'

export const useAwayModeMap = () => useStored(storedAwayMode)

/** The current unit's record; it is `configured` once the resident has chosen settings. */
export function useAwayMode() {
  const query = useAwayModeMap()
  const unitId = useUnitId()
  const data = unitId ? query.data?.[unitId] : undefined
  return extendResult(query, { data, configured: data?.settings !== undefined })
}

function useSetMap<Variables>(
  toChange: (variables: Variables, unitId: number | undefined) => (old: AwayModeMap | null) => AwayModeMap | null,
) {
  const { mutateAsync } = useChangeStored(storedAwayMode)
  const unitId = useUnitId()
  return useMutation({
    mutationFn: async (variables: Variables) => mutateAsync(toChange(variables, unitId)),
    networkMode: 'always',
  })
}

/** Changes the current unit's record, from the one that is stored at that moment. */
const useChangeRecord = <Variables>(
  change: (variables: Variables, old: AwayModeRecord | undefined) => AwayModeRecord,
) =>
  useSetMap<Variables>((variables, unitId) => {
    if (!unitId) throw new Error('unitId is not defined')
    return (old) => ({ ...old, [unitId]: change(variables, old?.[unitId]) })
  })

export const useSetAwayModeMap = () => useSetMap((map: AwayModeMap) => () => map)
export const useClearAwayModeMap = () => useSetMap<void>(() => () => null)
/** What the given record leaves out stays as it is. */
export const useSetAwayMode = () => useChangeRecord((record: AwayModeRecord, old) => ({ ...old, ...record }))

const useFlag = (flag: Exclude<keyof AwayModeRecord, 'settings'>) =>
  useChangeRecord((value: boolean, old = defaultAwayModeWithoutSettings) => ({ ...old, [flag]: value }))

export const useSetDismissedAwayModeConfigurationModal = () => useFlag('dismissedAwayModeConfigurationModal')
export const useSetDismissedAwayModeStatusBanner = () => useFlag('dismissedAwayModeStatusBanner')
export const useDismissedFeatureHighlightFromDeviceScreen = () => useFlag('dismissedFeatureHighlightFromDeviceScreen')
