import { useNavigation } from '@react-navigation/native'
import { useScene } from './SceneContext'

/** Opens the editor for a new scene, which leads back to the dashboard or to whoever opened it. */
export function useCreateScene({ from }: { from: 'dashboard' | 'opener' }) {
  const { navigate } = useNavigation()
  const { resetScene, setWizardMode, setShouldPopOnClose, setShouldNavigateBackToDashboard } = useScene()
  return () => {
    resetScene()
    setWizardMode(true)
    setShouldPopOnClose(from === 'opener')
    setShouldNavigateBackToDashboard(from === 'dashboard')
    navigate('CreateScene', { intitialPage: 'SceneName' })
  }
}
