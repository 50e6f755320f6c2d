import { FormTextInputField, useFieldError, useIsFormSubmitting, useSetFieldError, useSubmitForm } from '@habitra/forms'
import { Button, Spacer, touchReach, Typography, useTheme, VStack } from '@habitra/native-ui'
import { View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { common } from '../../../utils/strings'
import { FormVerificationInput } from './FormVerificationInput'
import { localeStrings } from './mfaStrings'

interface MfaCodeFormProps {
  /** A code of the authenticator app, else a recovery code. */
  isTotp: boolean
  onCancel: () => void
  onToggle: () => void
}

export function MfaCodeForm({ isTotp, onCancel, onToggle }: MfaCodeFormProps) {
  const { spacing } = useTheme()
  const submit = useSubmitForm()
  const isSubmitting = useIsFormSubmitting()
  const setError = useSetFieldError('code')
  const { recovery_code_label, submit_label, use_recovery_code, use_one_time_code } = localeStrings
  return (
    <>
      {isTotp ? <CodeCells /> : <RecoveryCode label={recovery_code_label} />}
      <Spacer height={isTotp ? spacing.lg : spacing.xs} />
      <VStack align="center" spacing={spacing.lg} style={{ alignSelf: 'stretch' }}>
        <Button size="small" disabled={isSubmitting} onPress={submit} style={buttonWidth}>
          {submit_label}
        </Button>
        <Button variation="plain" size="small" onPress={onCancel} style={buttonWidth}>
          {common.localeStrings.cancel}
        </Button>
        <Typography
          role="link"
          aria-level={undefined} // It has the size of a title only.
          variation="semibold.title.five"
          color="link"
          onPress={() => {
            setError() // It spoke of the other kind of code.
            onToggle()
          }}
          style={[touchReach(12, 0), { textAlign: 'center', textDecorationLine: 'underline' }]}
        >
          {isTotp ? use_recovery_code : use_one_time_code}
        </Typography>
      </VStack>
    </>
  )
}

/** A narrow dialog has less room. */
const buttonWidth = { width: 280, maxWidth: '100%' } as const

function CodeCells() {
  const error = useFieldError('code')
  return (
    <>
      <FormVerificationInput name="code" aria-label={localeStrings.enter_tfa_code} />
      {error && (
        <Typography role="alert" variation="regular.caption.medium" color="errorText" style={{ marginTop: 8 }}>
          {error}
        </Typography>
      )}
    </>
  )
}

const RecoveryCode = ({ label }: { label: string }) => (
  // On phones what masks the field is a view, too, which takes its width from here.
  <View style={{ alignSelf: 'stretch' }}>
    <crashReporting.Masked>
      <FormTextInputField
        name="code"
        label={label}
        testID="mfaRecoveryCodeField"
        submitOnEnter
        textInputProps={{ autoFocus: true, autoCapitalize: 'none', autoCorrect: false }}
      />
    </crashReporting.Masked>
  </View>
)
