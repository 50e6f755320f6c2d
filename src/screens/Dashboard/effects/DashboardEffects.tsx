import { useEffect } from 'react'
import { preloadExecuteScene } from '../../ExecuteScene'
import { useNavigateToFeatureHighlight } from '../../FeatureHighlight'
import { useHubTroubleshooting } from './useHubTroubleshooting'
import { useIntercomSupportInitialization } from './useIntercomSupportInitialization'
import { useSecurityAlert } from './useSecurityAlert'
import { useSiriShortcuts } from './useSiriShortcuts'
import { useUnstableHubBanner } from './useUnstableHubBanner'
import { useWatch } from './useWatch'

/** What runs while the dashboard is open. It follows the devices and draws nothing, so that their list needn't. */
export default function DashboardEffects() {
  useWatch()
  useIntercomSupportInitialization()
  useSiriShortcuts()
  useSecurityAlert()
  const isInFront = useNavigateToFeatureHighlight()
  useUnstableHubBanner(isInFront)
  useHubTroubleshooting()
  useSceneScreenAhead()
  return null
}

/** A scene's screen then follows the first tap at once. */
function useSceneScreenAhead() {
  useEffect(() => {
    preloadExecuteScene().catch(() => undefined) // Then it loads with the first tap.
  }, [])
}
