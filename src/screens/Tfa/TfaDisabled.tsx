import { Form, FormSubmit, FormTextInputField, type FormSubmitHelpers } from '@habitra/forms'
import { Typography, useTheme } from '@habitra/native-ui'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useSafeContent } from '../../components/SafeSpace'
import { useBriefBanner } from '../../utils/banners'
import { codeField, createCodeSchema, type CodeValues } from './code'
import { localeStrings } from './strings'
import { deactivateTFA } from './twoFactor'
import { useTfaQuestion } from './useTfaCheck'

/** Turns two-factor authentication off. */
export function TfaDisabled() {
  const { colors, spacing } = useTheme()
  const close = useCloseScreen()
  const { unavailableOffline } = useOfflineBannerContext()
  const show = useBriefBanner()
  const askIfEnabled = useTfaQuestion()
  const texts = localeStrings

  const finish = () => {
    show({ color: 'success', text: texts.tfa_disabled, duration: 3000 })
    close()
  }
  const disable = async ({ code }: CodeValues, { setFieldError }: FormSubmitHelpers) => {
    const outcome = await deactivateTFA(code)
    if (outcome === 'accepted') return finish()
    if (outcome === 'refused') {
      setFieldError('code', texts.enter_valid_code)
      void askIfEnabled() // No code is valid once another phone has turned it off.
      return
    }
    show({ color: 'error', text: texts.unable_to_disable_tfa, duration: 3000 })
    if (!(await askIfEnabled())) finish()
  }

  return (
    <KeyboardScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ gap: spacing.md, padding: spacing.md })}
    >
      <Typography variation="semibold.title.three" aria-level={2}>
        {texts.disable_tfa}
      </Typography>
      <Typography variation="regular.body.medium">{texts.enter_disable_description}</Typography>
      <Form
        initialValues={{ code: '' }}
        validationSchema={createCodeSchema()}
        onSubmit={(values: CodeValues, helpers) => unavailableOffline(() => disable(values, helpers))}
      >
        <FormTextInputField {...codeField} label={texts.enter_code_label} />
        <FormSubmit
          color="destructive"
          label={texts.disable}
          submittingLabel={texts.disabling}
          textStyle={{ textTransform: 'none' }}
        />
      </Form>
    </KeyboardScrollView>
  )
}
