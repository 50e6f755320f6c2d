/*
 * Lets the resident type a code of a fixed length, sends it and moves on to the wait for the lock.
 * The length comes with the route and sets both the hint and the validation. A valid form passes
 * through the hub check and the offline check before the mutation runs. Once that succeeds, the
 * sent code is kept in state, which resets the form's starting value, and the waiting screen is
 * pushed on top. A failure leaves the resident here with what was typed.
 */
import { Form, FormSubmit, FormTextInputField } from '@habitra/forms'
import { Typography, useTheme } from '@habitra/native-ui'
import { StackActions, useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { object, string } from 'yup'
import { crashReporting } from '../../../bridges/crashReporting'
import { PreventFormBackDialog } from '../../../components/Dialogs'
import { useHubOfflineBannerContext } from '../../../components/HubOffline'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import type { MyAccessRoutes } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { ScreenFoot } from '../../../components/ScreenFoot'
import { common } from '../../../utils/strings'
import { useReplaceAccessCodeMutation } from './codeChange'
import { localeStrings } from './strings'
import { useGoOn } from './useGoOn'

/** Takes the code that the resident has picked. */
export function EnterNewCode() {
  const { spacing } = useTheme()
  const { accessItem, digits } = useRoute<RouteProp<MyAccessRoutes, 'EnterNewCode'>>().params
  const { unavailableOffline } = useOfflineBannerContext()
  const { unavailableHubOffline } = useHubOfflineBannerContext()
  const { mutateAsync: replace } = useReplaceAccessCodeMutation(accessItem)
  const goOn = useGoOn()
  // Empty until a code has been sent. It is the form's initial value and also the key of the
  // PreventFormBackDialog, so a new value makes React mount that dialog afresh.
  const [sentCode, setSentCode] = useState('')

  // The replacement is awaited first, so a rejection skips both the state change and the
  // navigation.
  const update = async ({ code }: { code: string }) => {
    try {
      await replace({ code })
      setSentCode(code)
      // A push keeps this screen mounted beneath the waiting one, so the resident can come back to
      // it with its state intact.
      goOn(StackActions.push('WaitingForCodeToReplace', { accessItem, code }))
    } catch {
      // The mutation has told the resident.
    }
  }
  // The request is the innermost callback, so it starts only if both checks call what they are
  // given.
  const submit = (values: { code: string }) => unavailableHubOffline(() => unavailableOffline(() => update(values)))
  return (
    <KeyboardScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Typography style={{ padding: spacing.md }}>
        {localeStrings.formatString(localeStrings.enter_pin_to_unlock, digits)}
      </Typography>
      <Form
        initialValues={{ code: sentCode }}
        enableReinitialize
        validationSchema={createValidationSchema(digits)}
        onSubmit={submit}
      >
        <EnterNewCodeForm />
        {/* A question that is still open goes once the code is sent. */}
        <PreventFormBackDialog key={sentCode} />
      </Form>
    </KeyboardScrollView>
  )
}

/**
 * Built per length, as the route decides it: with 6 digits, '12345' fails on length, while an
 * empty field fails on required. The code stays a string, so '0719' keeps its leading zero and
 * counts as four characters.
 */
const createValidationSchema = (digits: number) =>
  object({
    code: string()
      .required(localeStrings.must_enter_new_code)
      .length(digits, localeStrings.formatString(localeStrings.code_validation_digits, digits)),
  })

/**
 * Drops whatever is not a digit from the input, so a pasted '12-34' becomes '1234' before its
 * length is checked. The field sits inside crashReporting.Masked because it shows a door code.
 */
function EnterNewCodeForm() {
  const { spacing } = useTheme()
  return (
    <>
      <View style={{ flexGrow: 1, paddingHorizontal: spacing.md }}>
        <crashReporting.Masked>
          <FormTextInputField
            name="code"
            label={localeStrings.code_label}
            required
            requiredText={common.localeStrings.required}
            submitOnEnter
            transformValue={(text) => text.replace(/\D/g, '')}
            textInputProps={{ autoFocus: true, autoComplete: 'off', inputMode: 'numeric', returnKeyType: 'done' }}
          />
        </crashReporting.Masked>
      </View>
      <ScreenFoot>
        <FormSubmit label={common.localeStrings.update_label} />
      </ScreenFoot>
    </>
  )
}
