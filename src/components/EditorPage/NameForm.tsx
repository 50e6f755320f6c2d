import { Form, FormTextInputField, useFormDirty, useIsFormSubmitting } from '@habitra/forms'
import { ChevronLeft, Close } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { object, type StringSchema } from 'yup'
import { a11y, common } from '../../utils/strings'
import { PreventBackDialog } from '../Dialogs'
import { FieldLength } from '../FormFields'
import { useHeaderLeftButton } from '../HeaderOptions'
import { useHeaderRightSubmit } from '../HeaderSubmit'
import { KeyboardScrollView } from '../KeyboardScrollView'

interface NameFieldsProps {
  /** The name is the first step towards something new, which is lost when the resident goes back from here. */
  isNew: boolean
  /** Besides the name. */
  hasUnsavedChanges: boolean
  /** Asks whether to leave something new. */
  leaveMessage: string
  /** Shown beside what is typed. */
  maxLength?: number
  submitLabel?: string
}

interface NameFormProps extends NameFieldsProps {
  initialName: string
  /** What a name has to be. */
  schema: StringSchema
  onSubmit: (name: string) => void
}

/** The page that names what an editor makes or changes. */
export function NameForm({ initialName, schema, onSubmit, ...fields }: NameFormProps) {
  const { spacing } = useTheme()
  useHeaderLeftButton({
    icon: fields.isNew ? Close : ChevronLeft,
    'aria-label': a11y.localeStrings.back_a11y_label,
  })
  return (
    <KeyboardScrollView contentContainerStyle={{ padding: spacing.md }}>
      <Form
        initialValues={{ name: initialName }}
        enableReinitialize
        validationSchema={object({ name: schema.trim().label(common.localeStrings.name.toLowerCase()) })}
        onSubmit={({ name }: { name: string }) => onSubmit(name.trim())}
      >
        <NameFields {...fields} />
      </Form>
    </KeyboardScrollView>
  )
}

function NameFields({ isNew, hasUnsavedChanges, leaveMessage, maxLength, submitLabel }: NameFieldsProps) {
  const isChanged = useFormDirty()
  const isSubmitting = useIsFormSubmitting()
  useHeaderRightSubmit(submitLabel ? { 'aria-label': submitLabel, accessibilityHint: undefined } : undefined)
  return (
    <>
      <FormTextInputField
        name="name"
        label={common.localeStrings.name}
        required
        submitOnEnter
        endAdornment={maxLength && <FieldLength name="name" maxLength={maxLength} />}
        textInputProps={{ autoFocus: true, autoComplete: 'off', returnKeyType: 'next' }}
      />
      <PreventBackDialog
        hasUnsavedChanges={isNew && !isSubmitting && (isChanged || hasUnsavedChanges)}
        message={leaveMessage}
      />
    </>
  )
}
