/*
 * Changes the resident's password and then signs them out. The form collects three values and
 * checks them against a schema; save sends them through the profile mutation, clears the stored
 * credentials and logs out, in that order. When a try fails without a clear refusal, a flag
 * remembers that the password may have changed all the same, and later error messages say so. The
 * fields are a component of their own inside the form, because their hooks work on the form around
 * them.
 */
import { Form, FormPasswordInputField, useFieldValue } from '@habitra/forms'
import { MessageBanner, touchReach, Typography, useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import { crashReporting } from '../../../bridges/crashReporting'
import { useHeaderRightSubmit } from '../../../components/HeaderSubmit'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { PasswordValidation } from '../../../components/PasswordValidation'
import { useSafeContent } from '../../../components/SafeSpace'
import { FormCover } from '../../../components/SendingCover'
import { useProfileMutation, useProfileQuery } from '../../../hooks/profile'
import { useLogout } from '../../../utils/authentication'
import { useErrorBanner } from '../../../utils/banners'
import { isRefused, reasonsOf } from '../../../utils/http'
import { clearLoginCredentials } from '../../../utils/savedSignIn'
import { auth, common } from '../../../utils/strings'
import { useLinking } from '../../../utils/support'
import { onChangePassword } from './onChangePassword'
import { createPasswordSchema, type PasswordValues } from './schema'
import { localeStrings } from './strings'

/** Gives the resident a new password, with which they sign in anew. */
export function ChangePassword() {
  const { data: profile } = useProfileQuery()
  const { unavailableOffline } = useOfflineBannerContext()
  // Once set, it stays set for as long as the screen is mounted: a later refusal doesn't reveal
  // what became of the earlier try.
  const [isInDoubt, setInDoubt] = useState(false)
  const { mutateAsync: saveProfile } = useProfileMutation({
    // Gets the flag as it was when this render took place, so the try that first raises it isn't
    // described as a repeated one.
    failed: (error) => describeFailure(error, isInDoubt),
    unclear: localeStrings.pwd_update_unanswered,
  })
  const { mutate: logOut } = useLogout()
  const { showError } = useErrorBanner('profile')

  const save = async ({ currentPassword, newPassword, confirmedNewPassword }: PasswordValues) => {
    // The request needs the profile's id. Without it nothing is sent, and the typed values stay in
    // the form.
    if (!profile) return showError(localeStrings.pwd_update_failed)
    try {
      await saveProfile({
        id: profile.id,
        current_password: currentPassword,
        password: newPassword,
        password_confirmation: confirmedNewPassword,
      })
    } catch (error) {
      // A refusal settles the matter: the old password still holds. After any other error, such as
      // a lost connection, the server may already have taken the new one.
      if (!isRefused(error)) setInDoubt(true)
      return // The mutation has told the resident, who can try again.
    }
    // Else the phone would go on signing in with the old one.
    await clearLoginCredentials().catch(crashReporting.captureException)
    // Comes after the clearing has ended. If that fails, the error goes to crash reporting and the
    // logout still happens, as the password has changed by now.
    logOut()
  }
  return (
    <Form
      initialValues={{ currentPassword: '', newPassword: '', confirmedNewPassword: '' }}
      validationSchema={createPasswordSchema()}
      onSubmit={(values: PasswordValues) => unavailableOffline(() => save(values))}
    >
      <FormCover>
        <ChangePasswordComponent />
      </FormCover>
    </Form>
  )
}

/** `isInDoubt`: after an earlier try that nobody has answered. */
function describeFailure(error: Error, isInDoubt: boolean) {
  const { pwd_update_failed, pwd_update_unanswered } = localeStrings
  // Takes the first reason only. With || an empty reason gives way to the general text as well,
  // which ?? would let through.
  const reason = reasonsOf(error)[0] || pwd_update_failed
  // If the first try went unanswered and the second is refused for a wrong current password, the
  // resident reads that reason and, on a second line, that the earlier change may have worked.
  return isInDoubt ? `${reason}\n${pwd_update_unanswered}` : reason
}

/** Stands in the form. */
export function ChangePasswordComponent() {
  const { colors, spacing } = useTheme()
  // Read on each change, so the validation hints follow the typing; the fallback gives them a
  // string even when the field has no value.
  const newPassword = useFieldValue<string>('newPassword') ?? ''
  const { current_pwd, new_pwd, confirm_new_pwd } = auth.localeStrings
  // Puts the submit button into the header, so the form body has none.
  useHeaderRightSubmit({ 'aria-label': localeStrings.submit_header_right_label })
  return (
    <KeyboardScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ gap: spacing.md, padding: spacing.md })}
    >
      <MessageBanner variation="info">{localeStrings.logged_out_message}</MessageBanner>
      <PasswordField name="currentPassword" label={current_pwd} autoFocus autoComplete="current-password" />
      <ForgotPasswordLink />
      <PasswordField name="newPassword" label={new_pwd} autoComplete="new-password" />
      <PasswordField name="confirmedNewPassword" label={confirm_new_pwd} autoComplete="new-password" />
      <PasswordValidation newPassword={newPassword} />
    </KeyboardScrollView>
  )
}

interface PasswordFieldProps {
  /**
   * Has to be a key of the form's values, so a misspelt field name fails to compile.
   */
  name: keyof PasswordValues
  label: string
  autoFocus?: boolean
  autoComplete: 'current-password' | 'new-password'
}

/**
 * Whatever isn't name or label goes on to the text input. The autoComplete values tell password
 * managers which field to fill with the old password and where to offer a new one.
 */
const PasswordField = ({ name, label, ...textInputProps }: PasswordFieldProps) => (
  <crashReporting.Masked>
    <FormPasswordInputField
      name={name}
      label={label}
      required
      requiredText={common.localeStrings.required}
      textInputProps={{ 'aria-label': label, ...textInputProps }}
    />
  </crashReporting.Masked>
)

/**
 * For residents who don't remember the current password, which the form requires. Linking comes
 * from a hook and so is fetched here and handed to onChangePassword, which runs on the press,
 * where hooks can't be called.
 */
function ForgotPasswordLink() {
  const linking = useLinking()
  return (
    <Typography
      role="link"
      weight="semibold"
      color="primary"
      onPress={() => onChangePassword(linking)}
      style={[
        touchReach(10, 0),
        { alignSelf: 'flex-start', textDecorationLine: 'underline', textTransform: 'capitalize' },
      ]}
    >
      {auth.localeStrings.forgot_password}
    </Typography>
  )
}
