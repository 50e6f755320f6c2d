import { useNavigation } from '@react-navigation/native'
import { useCurrentAutomation } from '../../../components/Automation'
import type { AutomationRoutes, StackNavigation } from '../../../components/navigation'
import { useScreenReaderEnabled } from '../../../components/NavigationHeader'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'

/** What the rows of the automation's page share. Without a network they say so and do nothing. */
export function useEditorRows() {
  const { navigate } = useNavigation<StackNavigation<AutomationRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const [automation, dispatch] = useCurrentAutomation()
  const screenReaderEnabled = useScreenReaderEnabled()
  return { automation, dispatch, navigate, unavailableOffline, screenReaderEnabled }
}
