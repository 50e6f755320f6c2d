import { Form, FormSubmit, FormTextInputField, type FormSubmitHelpers } from '@habitra/forms'
import { useNavigation } from '@react-navigation/native'
import { areCodesWaiting } from '../../app/store/atoms/twoFactor'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useBriefBanner, useMessageBanner } from '../../utils/banners'
import { codeField, createCodeSchema, type CodeValues } from './code'
import { localeStrings } from './strings'
import { activateTFA } from './twoFactor'
import { useTfaQuestion } from './useTfaCheck'

interface EnableTfaFormProps {
  /** There is nothing yet that a code could belong to. */
  disabled: boolean
}

/** Takes the first code of the authenticator app. The screen around it leads on to the recovery codes. */
export function EnableTfaForm({ disabled }: EnableTfaFormProps) {
  const { getParent } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const showBriefly = useBriefBanner()
  const showMessage = useMessageBanner()
  const askIfEnabled = useTfaQuestion()
  const texts = localeStrings

  const enable = async ({ code }: CodeValues, { setFieldError }: FormSubmitHelpers) => {
    const outcome = await activateTFA(code)
    if (outcome === 'refused') return setFieldError('code', texts.enter_valid_code)
    if (outcome === 'unanswered') showBriefly({ color: 'error', text: texts.unable_to_enable_tfa, duration: 3000 })
    // It may be on all the same, and without recovery codes.
    if (!areCodesWaiting()) await askIfEnabled()
    const hasLeft = getParent()?.isFocused() === false
    if (hasLeft && areCodesWaiting()) showMessage({ color: 'info', text: texts.codes_waiting, dismissBelow: true })
  }

  return (
    <Form
      initialValues={{ code: '' }}
      validationSchema={createCodeSchema()}
      onSubmit={(values: CodeValues, helpers) => unavailableOffline(() => enable(values, helpers))}
    >
      <FormTextInputField {...codeField} label={texts.enter_code_label} disabled={disabled} />
      <FormSubmit
        size="large"
        disabled={disabled}
        label={texts.confirm_and_continue}
        submittingLabel={texts.continuing}
        contentStyle={{ height: 56 }}
        textStyle={{ textTransform: 'none' }}
      />
    </Form>
  )
}
