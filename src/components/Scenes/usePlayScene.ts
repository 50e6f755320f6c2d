import { getPhoneSystem } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { useGetDevicePauseState } from '../../hooks/devices'
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'
import { useFeatureCounter } from '../../utils/review'
import type { Scene } from '../../utils/scenes'
import { ShortcutServiceBridge } from '../../utils/shortcuts'
import { useUnitId } from '../../utils/units'
import { useDialog } from '../DialogQueue'
import { useHubOfflineBannerContext } from '../HubOffline'
import { useOfflineBannerContext } from '../OfflineBanner'
import { logSceneEvent } from './events'
import { localeStrings } from './strings'

interface PlaySceneOptions {
  /** Whether the taps bring the resident nearer to being asked for a review of the app. */
  countsForReview?: boolean
}

/** Plays a scene once nothing speaks against it; one that would end away mode asks first. `event` counts the tap. */
export function usePlayScene(event: AnalyticsEvent, { countsForReview = false }: PlaySceneOptions = {}) {
  const { isFocused, navigate } = useNavigation()
  const { confirm } = useDialog()
  const { unavailableOffline } = useOfflineBannerContext()
  const { unavailableHubOffline } = useHubOfflineBannerContext()
  const isPaused = useGetDevicePauseState()
  const countUse = useFeatureCounter()
  const unitId = useUnitId()

  const open = (scene: Scene) => {
    // The second half of a double tap: on a slow phone it comes before the scene's screen covers the button.
    if (!isFocused()) return
    logEvent(event)
    if (countsForReview) countUse('triggeredScenes')
    if (getPhoneSystem() === 'ios') {
      ShortcutServiceBridge.donateSceneShortcut({ sceneId: scene.id, sceneName: scene.name, unitId })
    }
    navigate('ExecuteScene', { scene, tappedAt: Date.now() })
  }
  const play = (scene: Scene) => unavailableOffline(() => unavailableHubOffline(() => open(scene)))

  return async (scene: Scene) => {
    const endsAwayMode = scene.device_states.some(
      ({ device_type, device_id }) => device_type === 'thermostat' && isPaused(device_id),
    )
    if (!endsAwayMode) return play(scene)
    const isMeant = await confirm({
      title: localeStrings.disable_away_mode,
      description: localeStrings.disable_away_mode_question,
      confirmText: localeStrings.confirm,
    })
    if (!isMeant) return
    play(scene)
    logSceneEvent()
  }
}
