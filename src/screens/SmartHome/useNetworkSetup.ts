import { useNavigation } from '@react-navigation/native'
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'

/** Opens the set-up of the hub's network, which leads back here. `event` counts the tap. */
export function useNetworkSetup(event: AnalyticsEvent) {
  const { navigate } = useNavigation()
  return () => {
    logEvent(event)
    navigate('NetworkNavigator', { screen: 'NetworkSetup', params: { isModal: true } })
  }
}
