/*
 * Shows the unit's scenes and puts the chosen one into the draft when the check mark is pressed.
 * Until then the choice lives in local state, so going back leaves the draft unchanged.
 */
import { Check } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import { useCurrentAutomation } from '../../components/Automation'
import { useHeaderLeftBack, useHeaderRightButton } from '../../components/HeaderOptions'
import type { Scene } from '../../utils/scenes'
import { a11y } from '../../utils/strings'
import { SceneList } from './components/SceneList'
import { useShowAutomation } from './useAutomationNavigation'

/** Picks the scene that the automation plays. */
export function SceneEffectSelect() {
  const { colors } = useTheme()
  const [, dispatch] = useCurrentAutomation()
  const showAutomation = useShowAutomation()
  // Starts undefined even if the draft already plays a scene, which keeps the check mark disabled
  // until a row is chosen.
  const [selectedScene, setSelectedScene] = useState<Scene>()
  const finish = () => {
    if (!selectedScene) return
    // The draft keeps the scene's id alone, and the outcomes section looks up its name and color.
    dispatch({ type: 'ADD_SCENE_OUTCOME', payload: { sceneId: selectedScene.id } })
    showAutomation()
  }
  useHeaderLeftBack({})
  useHeaderRightButton({
    icon: Check,
    'aria-label': a11y.localeStrings.done_a11y_label,
    disabled: !selectedScene,
    tintColor: selectedScene ? colors.textPrimary : colors.gray400,
    onPress: finish,
  })
  return <SceneList selectedScene={selectedScene} setSelectedScene={setSelectedScene} />
}
