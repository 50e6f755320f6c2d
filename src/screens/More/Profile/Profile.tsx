import { Form } from '@habitra/forms'
import { MessageBanner, useTheme } from '@habitra/native-ui'
import { yupIntlPhone } from '@habitra/utils/schemas'
import { isAxiosError } from 'axios'
import { useRef, useState } from 'react'
import { object, string, type Schema } from 'yup'
import { crashReporting } from '../../../bridges/crashReporting'
import type { PreventBackHandle } from '../../../components/Dialogs'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { RetryScreen } from '../../../components/MessageScreen'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useSafeContent } from '../../../components/SafeSpace'
import { FormCover } from '../../../components/SendingCover'
import { useProfileMutation, useProfileQuery, useSentProfile } from '../../../hooks/profile'
import { useEdits } from '../../../hooks/useEdits'
import { useFreshStart } from '../../../hooks/useFreshStart'
import { useLogout } from '../../../utils/authentication'
import { useSuccessBanner } from '../../../utils/banners'
import type { ProfileFields, UserProfile } from '../../../utils/profile'
import { clearLoginCredentials } from '../../../utils/savedSignIn'
import { common } from '../../../utils/strings'
import { ProfileForm } from './ProfileForm'
import { localeStrings } from './strings'

/** Changes the resident's name, e-mail address and phone number. */
export function Profile() {
  const query = useProfileQuery()
  const { record: profile, isReady } = useFreshStart(query)
  if (profile) return <ProfileEditor profile={profile} isReady={isReady} />
  return query.isError && <RetryScreen onRetry={() => void query.refetch()} />
}

function ProfileEditor({ profile, isReady }: { profile: UserProfile; isReady: boolean }) {
  const { colors, spacing } = useTheme()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: saveProfile } = useProfileMutation({ failed: describeFailure })
  const { mutate: logOut } = useLogout()
  const showSuccess = useSuccessBanner()
  const guard = useRef<PreventBackHandle>(null)
  const toEdit = useEdits(toFields(profile))
  // Back before the reply to an earlier change, the resident sees that one.
  const [sent] = useState(useSentProfile())

  const save = async (values: ProfileFields) => {
    try {
      await saveProfile({ id: profile.id, edit: toEdit(toFields(values)) })
    } catch {
      return // The mutation has told the resident, who can try again.
    }
    showSuccess(localeStrings.profile_updated_successfully)
    if (values.email === profile.email) return guard.current?.leave()
    // The next sign-in takes the new address, also when the phone keeps the old one.
    await clearLoginCredentials().catch(crashReporting.captureException)
    logOut()
  }

  return (
    <Form
      initialValues={{ ...toFields(profile), ...sent }}
      enableReinitialize
      validationSchema={createSchema()}
      onSubmit={(values: ProfileFields) => unavailableOffline(() => save(values))}
    >
      <FormCover isReady={isReady}>
        <KeyboardScrollView
          style={{ backgroundColor: colors.pageBackground }}
          contentContainerStyle={useSafeContent({ gap: spacing.md, padding: spacing.md })}
        >
          <MessageBanner variation="info">{localeStrings.logged_out_message}</MessageBanner>
          <ProfileForm guard={guard} />
        </KeyboardScrollView>
      </FormCover>
    </Form>
  )
}

const toFields = ({ first_name, last_name, email, mobile_phone }: ProfileFields): ProfileFields => ({
  first_name: first_name.trim(),
  last_name: last_name.trim(),
  email,
  mobile_phone: mobile_phone.replace(/[^+\d]/g, ''), // The field groups its digits.
})

function createSchema() {
  const { first_name, last_name, enter_your_email, enter_valid_email } = common.localeStrings
  return object({
    first_name: string().trim().label(first_name).required(),
    last_name: string().trim().label(last_name).required(),
    email: string().required(enter_your_email).email(enter_valid_email),
    mobile_phone: yupIntlPhone(),
  } satisfies Record<keyof ProfileFields, Schema>)
}

function describeFailure(error: Error) {
  const { could_not_update_profile, too_many_attempts } = localeStrings
  const reason = isAxiosError<{ reason?: unknown } | undefined>(error) && error.response?.data?.reason
  return String(reason).includes('many attempts') ? too_many_attempts : could_not_update_profile
}
