import { Form } from '@habitra/forms'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { isAxiosError } from 'axios'
import { useEffect, useEffectEvent, useState } from 'react'
import type { RegistrationRoutes, StackNavigation } from '../../components/navigation'
import { markInvitationUsed, setDeepLink } from '../../hooks/links'
import { logEvent } from '../../utils/analytics'
import { useAuthState, useLogout } from '../../utils/authentication'
import { useErrorBanner, useMessageBanner } from '../../utils/banners'
import { isRefused } from '../../utils/http'
import { describeOutcome } from '../../utils/sureWrites'
import type { ApiErrorReply } from './api'
import { SignUpForm } from './components/SignUpForm'
import { Splash } from './components/Splash'
import {
  inviteInvalid,
  inviteNotFound,
  inviteValid,
  passwordFailed,
  passwordRegistered,
  registrationLaunched,
} from './events'
import { asksFor, useAcceptInvitationMutation, useValidateInvitationTokenQuery } from './queries'
import { createSignUpSchema, type SignUpValues } from './schemas'
import { localeStrings } from './strings'

const dropLink = () => setDeepLink({ url: null })

/** What an invitation leads to: a form for a new resident, a dialog for everybody else. */
export function SignUp() {
  const { inviteToken } = useRoute<RouteProp<RegistrationRoutes, 'SignUp'>>().params
  const { data: invitation, isError } = useValidateInvitationTokenQuery(inviteToken)
  const { mutate: logOut } = useLogout()
  const isSignedIn = useAuthState() === 'AUTHENTICATED'

  useEffect(() => logEvent(registrationLaunched), [])

  const decide = useEffectEvent(() => {
    if (isError) {
      logEvent(inviteNotFound)
      dropLink()
    } else if (invitation?.invalid) {
      logEvent(inviteInvalid)
    } else if (invitation && isSignedIn) {
      logOut() // The link stays, and opens this screen again for the newcomer.
    } else if (invitation) {
      logEvent(inviteValid)
    }
  })
  useEffect(() => decide(), [invitation, isError])

  const confirmReturn = () => {
    markInvitationUsed(inviteToken)
    dropLink()
  }

  if (invitation?.invalid) return <Splash invalid onClose={dropLink} />
  if (!invitation || isSignedIn) return <Splash />
  if (!asksFor('password', invitation)) return <Splash returningUser onClose={confirmReturn} />
  return (
    <SignUpContent token={inviteToken} email={invitation.email} isZipCodeRequired={asksFor('zip_code', invitation)} />
  )
}

interface Props {
  token: string
  email: string
  isZipCodeRequired: boolean
}

function SignUpContent({ token, email, isZipCodeRequired }: Props) {
  const { replace } = useNavigation<StackNavigation<RegistrationRoutes>>()
  const { mutateAsync: accept } = useAcceptInvitationMutation()
  const { showError, withdrawError } = useErrorBanner('registration')
  const showMessage = useMessageBanner()
  const [unansweredPassword, setUnansweredPassword] = useState<string>()

  const submit = async ({ password, confirmPassword, zipCode, agreeToTerms }: SignUpValues) => {
    withdrawError()
    let validPassword: string
    try {
      validPassword = await accept({
        unansweredPassword,
        token,
        password,
        password_confirmation: confirmPassword,
        zip_code: zipCode.trim(), // A keyboard's suggestion brings a blank along.
        tos_accepted: agreeToTerms,
      })
    } catch (error) {
      logEvent(passwordFailed)
      if (!isRefused(error)) setUnansweredPassword((earlier) => earlier ?? password)
      const { error_submitting_form, formatString } = localeStrings
      showError(describeOutcome(error, formatString(error_submitting_form, describe(error))))
      return
    }
    markInvitationUsed(token)
    logEvent(passwordRegistered)
    if (validPassword !== password) {
      showMessage({ color: 'info', text: localeStrings.first_password_holds, dismissBelow: true })
    }
    // The way back would lead to a form that can only fail.
    replace('Preferences', { email, password: validPassword })
  }

  return (
    <Form<SignUpValues>
      initialValues={{ zipCode: '', password: '', confirmPassword: '', agreeToTerms: false }}
      validationSchema={createSignUpSchema()}
      onSubmit={submit}
    >
      <SignUpForm email={email} isZipCodeRequired={isZipCodeRequired} />
    </Form>
  )
}

/** The platform's reasons, each on a line of its own below the message. Whatever else has refused may give none. */
function describe(error: unknown) {
  const errors = isAxiosError<ApiErrorReply | undefined>(error) && error.response?.data?.errors
  const reasons = (Array.isArray(errors) ? errors : []).flatMap((each) => each?.description || [])
  return reasons.map((reason) => `\n${reason}`).join('')
}
