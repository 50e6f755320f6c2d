import { Form } from '@habitra/forms'
import { MessageBanner, useTheme } from '@habitra/native-ui'
import { yupIntlPhone } from '@habitra/utils/schemas'
import { isAxiosError } from 'axios'
import { useRef } from 'react'
import { object, string } from 'yup'
import { crashReporting } from '../../../bridges/crashReporting'
import type { PreventBackHandle } from '../../../components/Dialogs'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { RetryScreen } from '../../../components/MessageScreen'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { FormCover } from '../../../components/SendingCover'
import { useProfileMutation, useProfileQuery, useSentProfile } from '../../../hooks/profile'
import { useLogout } from '../../../utils/authentication'
import { useSuccessBanner } from '../../../utils/banners'
import type { UserProfile } from '../../../utils/profile'
import { clearLoginCredentials } from '../../../utils/savedSignIn'
import { common } from '../../../utils/strings'
import { ProfileForm } from './ProfileForm'
import { localeStrings } from './strings'

/** Changes the resident's name, e-mail address and phone number. */
export function Profile() {
  const { data: profile, isError, refetch } = useProfileQuery()
  if (profile) return <ProfileEditor profile={profile} />
  return isError && <RetryScreen onRetry={() => void refetch()} />
}

type ProfileValues = Pick<UserProfile, 'first_name' | 'last_name' | 'email' | 'mobile_phone'>

function ProfileEditor({ profile }: { profile: UserProfile }) {
  const { colors, spacing } = useTheme()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: saveProfile } = useProfileMutation(describeFailure)
  const { mutate: logOut } = useLogout()
  const showSuccess = useSuccessBanner()
  const guard = useRef<PreventBackHandle>(null)

  const save = async ({ email, ...values }: ProfileValues) => {
    const isNewEmail = email !== profile.email
    const mobile_phone = values.mobile_phone.replace(/[^+\d]/g, '') // The field groups its digits.
    try {
      const [first_name, last_name] = [values.first_name.trim(), values.last_name.trim()]
      await saveProfile({ id: profile.id, first_name, last_name, email, mobile_phone })
    } catch {
      return // The mutation has told the resident, who can try again.
    }
    showSuccess(localeStrings.profile_updated_successfully)
    if (!isNewEmail) return guard.current?.leave()
    // The next sign-in takes the new address, also when the phone keeps the old one.
    await clearLoginCredentials().catch(crashReporting.captureException)
    logOut()
  }

  // Back before the reply to an earlier change, the resident sees that one: sent once more, the old values would undo it.
  const { first_name, last_name, email, mobile_phone } = { ...profile, ...useSentProfile() }
  return (
    <Form
      initialValues={{
        first_name: first_name ?? '',
        last_name: last_name ?? '',
        email: email ?? '',
        mobile_phone: mobile_phone ?? '',
      }}
      validationSchema={createSchema()}
      onSubmit={(values: ProfileValues) => unavailableOffline(() => save(values))}
    >
      <FormCover>
        <KeyboardScrollView
          style={{ backgroundColor: colors.pageBackground }}
          contentContainerStyle={{ gap: spacing.md, padding: spacing.md }}
        >
          <MessageBanner variation="info">{localeStrings.logged_out_message}</MessageBanner>
          <ProfileForm guard={guard} />
        </KeyboardScrollView>
      </FormCover>
    </Form>
  )
}

function createSchema() {
  const { first_name, last_name, enter_your_email, enter_valid_email } = common.localeStrings
  return object({
    first_name: string().trim().label(first_name).required(),
    last_name: string().trim().label(last_name).required(),
    email: string().required(enter_your_email).email(enter_valid_email),
    mobile_phone: yupIntlPhone(),
  })
}

function describeFailure(error: Error) {
  const { could_not_update_profile, too_many_attempts } = localeStrings
  const reason = isAxiosError<{ reason?: unknown } | undefined>(error) && error.response?.data?.reason
  return String(reason).includes('many attempts') ? too_many_attempts : could_not_update_profile
}
