import { useNavigation } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { useErrorBanner } from '../../utils/banners'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import type { Scene } from '../../utils/scenes'
import { useUnitId } from '../../utils/units'
import { useScene } from './SceneContext'

/** Selects nothing: who opens the editor doesn't draw again when a device changes. */
const nothing = () => null

/** Opens the editor for a stored scene, which leads back to whoever opened it. */
export function useEditScene() {
  const { isFocused, navigate } = useNavigation()
  const client = useQueryClient()
  const unitId = useUnitId()
  const queryKey = getUnitDevicesQueryKey(unitId)
  const { refetch: readDevices } = useUnitDevicesQuery({ select: nothing })
  const { setSceneFromApi, setWizardMode, setShouldPopOnClose } = useScene()
  const { showError, withdrawError } = useErrorBanner('scene-editor')
  return async (scene: Scene) => {
    withdrawError()
    // Without the devices a save would lose what the scene sets.
    if (!client.getQueryData(queryKey)) await readDevices()
    // Whoever has gone elsewhere meanwhile stays there.
    if (!isFocused()) return
    if (!client.getQueryData(queryKey)) {
      showError()
      return
    }
    setSceneFromApi(scene, unitId)
    setWizardMode(false)
    setShouldPopOnClose(true)
    navigate('CreateScene', { intitialPage: 'ScenePage' })
  }
}
