import { useNavigation } from '@react-navigation/native'
import { string } from 'yup'
import { NameForm } from '../../components/EditorPage'
import type { SceneRoutes, StackNavigation } from '../../components/navigation'
import { useScene } from '../../components/Scenes'
import { localeStrings } from './strings'

const MAX_LENGTH = 25

/** Names the scene. */
export function SceneName() {
  const { goBack, navigate } = useNavigation<StackNavigation<SceneRoutes>>()
  const { scene, setName, isInWizardMode, hasUnsavedChanges } = useScene()

  const submit = (name: string) => {
    setName(name)
    if (isInWizardMode) navigate('SceneIcon')
    else goBack()
  }
  return (
    <NameForm
      initialName={scene.name}
      schema={string().min(4, localeStrings.name_too_short).max(MAX_LENGTH).required()}
      maxLength={MAX_LENGTH}
      isNew={isInWizardMode}
      hasUnsavedChanges={hasUnsavedChanges}
      leaveMessage={localeStrings.create_scene_prevent_back}
      onSubmit={submit}
    />
  )
}
