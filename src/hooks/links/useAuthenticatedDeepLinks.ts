import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useUnitId } from '../../utils/units'
import { useAreTermsDue } from '../profile'
import { useUnitsQuery } from '../units'
import { onDynamicLink } from './onDynamicLink'
import { useDeepLink } from './useDeepLink'

/** Follows the links that come while the tabs are there, and the one that has waited for them or for the new terms. */
export function useAuthenticatedDeepLinks() {
  const deepLink = useDeepLink()?.url
  const navigation = useNavigation()
  const { data: units } = useUnitsQuery()
  const currentUnitId = useUnitId()
  const areTermsDue = useAreTermsDue()

  useEffect(() => {
    if (deepLink && !areTermsDue) onDynamicLink({ deepLink, navigation, currentUnitId, units })
  }, [deepLink, navigation, currentUnitId, units, areTermsDue])
}
