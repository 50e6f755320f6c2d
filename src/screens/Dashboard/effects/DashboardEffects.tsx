import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { Platform } from 'react-native'
import { loadScreensAhead } from '../../../components/LateScreen'
import type { TabRoutes } from '../../../components/navigation'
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
  const drawTab = useEffectEvent(useDrawTab())
  useEffect(() => {
    if (!isOffline) return loadScreensAhead([() => readActivity(), ...drawnAhead.map((tab) => () => drawTab(tab))])
  }, [isOffline])
}

/**
 * Not Smart Home, which holds the most: with it the app would take a fifth more of the memory. A notification mostly leads to
 * one of Community's inner tabs: drawn ahead, a phone would begin at the first, and slide there.
 */
const drawnAhead: (keyof TabRoutes)[] = [
  'AccessNavigator',
  'ActivityNavigator',
  ...(Platform.OS === 'web' ? (['CommunityNavigator'] as const) : []),
]

function useDrawTab() {
  const { getParent } = useNavigation()
  return (name: keyof TabRoutes) => {
    const tabs = getParent<NavigationProp<TabRoutes>>()
    const tab = tabs?.getState().routes.find((route) => route.name === name)
    const isOpened = tab?.state !== undefined
    if (tab && !isOpened) tabs?.preload(name)
  }
}
