import { useUnitId } from '../../utils/units'
import { storedIds, useSetStoredIds, useStoredIds } from '../../utils/storage'

/** The units in which the resident has seen the highlight of the service requests. */
const units = storedIds('serviceRequest', 'number')

export const useServiceRequestFeatureHighlight = () => useStoredIds(units)

export function useServiceRequestFeatureHighlightSeen() {
  const unitId = useUnitId()
  const { data: seenIn } = useServiceRequestFeatureHighlight()
  return Boolean(unitId && seenIn?.includes(unitId))
}

export function useSetDismissedServiceRequestFeatureHighlight() {
  const unitId = useUnitId()
  const { mutate } = useSetStoredIds(units)
  return { mutate: () => mutate((seenIn) => (unitId ? [...seenIn, unitId] : seenIn)) }
}
