import { useNavigation } from '@react-navigation/native'
import { closeScreen } from '../../../components/Dialogs'
import { returnToCommunity } from '../../../components/HeaderOptions'
import type { ServiceRequestStatus } from '../../../utils/serviceRequests'
import { isUnitLeft, useUnitId } from '../../../utils/units'

/** Goes on to the list. That of a home that the app has left can't be shown: the screen only closes. */
export function useShowRequests() {
  const navigation = useNavigation()
  const unitId = useUnitId()
  return (state: ServiceRequestStatus) => {
    if (isUnitLeft(unitId)) closeScreen(navigation)
    else navigation.dispatch(returnToCommunity({ screen: 'ServiceRequests', params: { state } }))
  }
}
