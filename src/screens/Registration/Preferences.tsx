import { Form, FormSwitch, useIsFormSubmitting, useSubmitForm } from '@habitra/forms'
import { Button, Typography, VStack } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { boolean, object } from 'yup'
import type { RegistrationRoutes } from '../../components/navigation'
import { SplashBackground } from '../../components/SplashBackground'
import { getDeepLink, setDeepLink } from '../../hooks/links'
import { useErrorBanner } from '../../utils/banners'
import { useBiometricsPreferences, type BiometricsPreferences, type BiometryType } from '../../utils/biometrics'
import { useSetOnboarded } from '../../utils/storage'
import { auth, common } from '../../utils/strings'
import { MfaPrompt, useLogin, type LoginFormValues, type LoginResult } from '../Login'
import { StepPage } from './components/StepPage'
import { localeStrings } from './strings'

/** Signs the new resident in, as they wish to be from now on. */
export function Preferences() {
  const { data: preferences } = useBiometricsPreferences()
  return <SplashBackground>{preferences && <PreferencesContent preferences={preferences} />}</SplashBackground>
}

type Choices = Pick<LoginFormValues, 'staySignedIn' | 'biometric'>

/** After these the same press can succeed. With any other, the sign-in screens say what is wrong. */
const passing: LoginResult[] = ['network_error', 'unknown_error', 'biometric_error']

function PreferencesContent({ preferences }: { preferences: BiometricsPreferences }) {
  const { email, password } = useRoute<RouteProp<RegistrationRoutes, 'Preferences'>>().params
  const { login, multifactorPrompt } = useLogin({ offersBiometrics: false })
  const { mutateAsync: setOnboarded } = useSetOnboarded()
  const { showError, withdrawError } = useErrorBanner('registration')

  const submit = async (choices: Choices) => {
    withdrawError()
    const link = getDeepLink()
    const result = await login({ ...choices, email, password })
    if (result !== 'success') showError('Error logging in')
    if (passing.includes(result)) return
    // Not before: the link keeps this screen open, and the sign-in ends with the screen.
    if (getDeepLink() === link) setDeepLink({ url: null })
    // If the phone can't store it, the resident misses a tour.
    await setOnboarded(false).catch(() => undefined)
  }

  return (
    <>
      <MfaPrompt {...multifactorPrompt} />
      <Form<Choices>
        initialValues={{ staySignedIn: false, biometric: preferences.supportsBiometry }}
        validationSchema={schema}
        onSubmit={submit}
      >
        <PreferencesForm biometryType={preferences.supportedBiometryType} />
      </Form>
    </>
  )
}

const schema = object({ staySignedIn: boolean().required(), biometric: boolean().required() })

const biometryLabels = {
  FaceID: 'enable_face_id',
  TouchID: 'enable_touch_id',
  Fingerprint: 'enable_fingerprint',
} as const satisfies Record<BiometryType, keyof typeof localeStrings>

function PreferencesForm({ biometryType }: { biometryType: BiometryType | null }) {
  const submit = useSubmitForm()
  const isSubmitting = useIsFormSubmitting()
  const next = (
    <Button disabled={isSubmitting} isLoading={isSubmitting} onPress={submit}>
      {common.localeStrings.next}
    </Button>
  )
  return (
    <StepPage button={next}>
      <Typography
        role="heading"
        aria-level={1}
        variation="semibold.title.four"
        weight="semibold"
        style={{ textAlign: 'center' }}
      >
        {localeStrings.setup_app_preferences}
      </Typography>
      <VStack>
        <FormSwitch name="staySignedIn" label={auth.localeStrings.stay_signed_in} />
        {biometryType && <FormSwitch name="biometric" label={localeStrings[biometryLabels[biometryType]]} />}
      </VStack>
    </StepPage>
  )
}
