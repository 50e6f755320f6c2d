import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useUnitId } from '../../utils/units'
import { useAreTermsDue } from '../profile'
import { useUnitsQuery } from '../units'
import { getDeepLink, subscribeToDeepLink } from './deepLinkStore'
import { onDynamicLink } from './onDynamicLink'

/** Follows the links that come while the tabs are there, and the one that has waited for them or for the new terms. */
export function useAuthenticatedDeepLinks() {
  const navigation = useNavigation()
  const { data: units } = useUnitsQuery()
  const currentUnitId = useUnitId()
  const areTermsDue = useAreTermsDue()

  const follow = useEffectEvent(() => {
    const deepLink = getDeepLink()?.url
    if (deepLink && !areTermsDue) onDynamicLink({ deepLink, navigation, currentUnitId, units })
  })
  useEffect(() => {
    follow()
    return subscribeToDeepLink(() => follow())
  }, [currentUnitId, units, areTermsDue])
}
