import { Form, FormTextInputField, useFieldValue, useFormDirty, useIsFormSubmitting } from '@habitra/forms'
import { ChevronLeft, Close } from '@habitra/icons'
import { CharacterCount, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { object, string } from 'yup'
import { PreventBackDialog } from '../../components/Dialogs'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import { useHeaderRightSubmit } from '../../components/HeaderSubmit'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import type { SceneRoutes, StackNavigation } from '../../components/navigation'
import { useScene } from '../../components/Scenes'
import { a11y, common } from '../../utils/strings'
import { localeStrings } from './strings'

const MAX_LENGTH = 25

/** Names the scene. */
export function SceneName() {
  const { spacing } = useTheme()
  const { goBack, navigate } = useNavigation<StackNavigation<SceneRoutes>>()
  const { scene, setName, isInWizardMode } = useScene()
  useHeaderLeftButton({
    icon: isInWizardMode ? Close : ChevronLeft,
    'aria-label': a11y.localeStrings.back_a11y_label,
  })

  const submit = ({ name }: { name: string }) => {
    setName(name)
    if (isInWizardMode) navigate('SceneIcon')
    else goBack()
  }
  return (
    <KeyboardScrollView contentContainerStyle={{ padding: spacing.md }}>
      <Form initialValues={{ name: scene.name }} enableReinitialize validationSchema={createSchema()} onSubmit={submit}>
        <SceneNameForm />
      </Form>
    </KeyboardScrollView>
  )
}

const createSchema = () => {
  const name = string().min(4, localeStrings.name_too_short).max(MAX_LENGTH).required()
  return object({ name: name.label(common.localeStrings.name.toLowerCase()) })
}

function SceneNameForm() {
  const { isInWizardMode, hasUnsavedChanges } = useScene()
  const name = useFieldValue<string>('name')
  const isChanged = useFormDirty()
  const isSubmitting = useIsFormSubmitting()
  useHeaderRightSubmit()
  return (
    <>
      <FormTextInputField
        name="name"
        label={common.localeStrings.name}
        required
        submitOnEnter
        endAdornment={<CharacterCount currentCount={name?.length} maxCount={MAX_LENGTH} />}
        textInputProps={{ autoFocus: true, autoComplete: 'off', returnKeyType: 'next' }}
      />
      <PreventBackDialog
        hasUnsavedChanges={isInWizardMode && !isSubmitting && (isChanged || hasUnsavedChanges)}
        message={localeStrings.create_scene_prevent_back}
      />
    </>
  )
}
