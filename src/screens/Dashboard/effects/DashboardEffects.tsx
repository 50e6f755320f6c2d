import { useIntercomSupportInitialization } from './useIntercomSupportInitialization'
import { useWatch } from './useWatch'

/** What runs while the dashboard is open. It follows the devices and draws nothing, so that their list needn't. */
export default function DashboardEffects() {
  useWatch()
  useIntercomSupportInitialization()
  return null
}
