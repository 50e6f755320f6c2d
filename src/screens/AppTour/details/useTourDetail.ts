import { useEffect, useEffectEvent } from 'react'
import { useHeaderLeftBack } from '../../../components/HeaderOptions'
import { useSetTourItemViewed, type TourSection } from '../progress'

/** For the page of one section: gives it the way back, and its card a tick. */
export function useTourDetail(section: TourSection) {
  const { mutate: setViewed } = useSetTourItemViewed()
  const note = useEffectEvent(() => setViewed(section))
  useHeaderLeftBack({})
  useEffect(() => note(), [])
}
