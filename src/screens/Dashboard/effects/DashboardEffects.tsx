import { useEffect, useEffectEvent } from 'react'
import { loadScreensAhead } from '../../../components/LateScreen'
import { useReadActivityAhead } from '../../../hooks/deviceActivity'
import { useIsConnected } from '../../../utils/connectivity'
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
  useEffect(loadSceneScreen, [])
  useScreensAhead()
  return null
}

/** The first tap may be on a scene, whose screen waits for no pause. */
const loadSceneScreen = () => {
  import('../../ExecuteScene/ExecuteScene').catch(() => undefined) // Then it loads with the first tap.
}

/** Without a network each would fail. */
function useScreensAhead() {
  const isOffline = useIsConnected() === false
  // Of the tabs, this one alone shows nothing that the dashboard has read.
  const readActivity = useEffectEvent(useReadActivityAhead())
  useEffect(() => (isOffline ? undefined : loadScreensAhead([() => readActivity()])), [isOffline])
}
