import { atom, useAtomValue, useSetAtom } from 'jotai'
import type { ModalRoutes } from '../../components/navigation'
import { useUnitHasServiceRequests } from '../../hooks/persona'
import { useIsTourDismissed, useSetTourDismissed } from '../../utils/storage'
import { useUnitId } from '../../utils/units'
import {
  useServiceRequestFeatureHighlight,
  useServiceRequestFeatureHighlightSeen,
  useSetDismissedServiceRequestFeatureHighlight,
} from './serviceRequests'

export type Highlight = ModalRoutes['FeatureHighlight']['type']

/** In the order in which they show. */
const highlights: Highlight[] = ['NewLook', 'ServiceRequest']

/** What was closed since the app started. It doesn't come back, also when the phone can't store that it was seen. */
const closedAtom = atom<string[]>([])

/** Each unit tells of its own service requests. */
function useGetKey() {
  const unitId = useUnitId()
  return (type: Highlight) => (type === 'NewLook' ? type : `${type}-${unitId}`)
}

/** The highlight that the resident hasn't seen yet, null for none, undefined until that is known. */
export function useDueHighlight() {
  const getKey = useGetKey()
  const closed = useAtomValue(closedAtom)
  const tour = useIsTourDismissed()
  const requests = useServiceRequestFeatureHighlight()
  const hasSeenRequests = useServiceRequestFeatureHighlightSeen()
  const hasRequests = useUnitHasServiceRequests()
  if (tour.isFetching || requests.isFetching) return undefined

  const isUnseen = { NewLook: !tour.data, ServiceRequest: hasRequests && !hasSeenRequests }
  return highlights.find((type) => isUnseen[type] && !closed.includes(getKey(type))) ?? null
}

export function useMarkSeen(type: Highlight) {
  const key = useGetKey()(type)
  const setClosed = useSetAtom(closedAtom)
  const { mutate: setTourDismissed } = useSetTourDismissed()
  const { mutate: setRequestsSeen } = useSetDismissedServiceRequestFeatureHighlight()
  return () => {
    setClosed((closed) => [...closed, key])
    if (type === 'NewLook') setTourDismissed(true)
    else setRequestsSeen()
  }
}
