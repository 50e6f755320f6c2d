import { Form } from '@habitra/forms'
import { useModalState } from '@habitra/hooks'
import { useState } from 'react'
import { SafeAreaView } from 'react-native-safe-area-context'
import { object, string } from 'yup'
import { MultipleChoiceDialog } from '../../components/Dialogs'
import { SplashBackground } from '../../components/SplashBackground'
import { useBiometricsPreferences, type BiometricsPreferences } from '../../utils/biometrics'
import { useStaySignedIn } from '../../utils/startUp'
import { auth, common } from '../../utils/strings'
import { LoginForm } from './components/LoginForm'
import { MfaPrompt } from './components/MfaPrompt'
import type { LoginFormValues } from './signIn'
import { localeStrings } from './strings'
import { useForgotPassword } from './useForgotPassword'
import { useLogin } from './useLogin'

export function Login() {
  const { data: preferences } = useBiometricsPreferences()
  const { data: staySignedIn } = useStaySignedIn()
  return (
    <SplashBackground>
      {preferences && staySignedIn !== undefined && (
        <LoginContent preferences={preferences} staySignedIn={staySignedIn} />
      )}
    </SplashBackground>
  )
}

interface Props {
  preferences: BiometricsPreferences
  staySignedIn: boolean
}

function LoginContent({ preferences, staySignedIn }: Props) {
  const { login, multifactorPrompt } = useLogin()
  const openForgotPassword = useForgotPassword()
  const [message, setMessage] = useState('')
  const { visible, onOpen, onClose } = useModalState()

  const submit = async (values: LoginFormValues) => {
    const result = await login(values)
    if (result === 'success' || result === 'mfa_aborted') return
    setMessage(result === 'biometric_error' ? auth.localeStrings[result] : localeStrings[result])
    onOpen()
  }

  const { hmm_didnt_work, forgot_pwd } = localeStrings
  return (
    <SafeAreaView style={{ flex: 1 }}>
      <MfaPrompt {...multifactorPrompt} />
      <Form
        initialValues={{
          email: '',
          password: '',
          biometric: preferences.biometricsEnabled === true || preferences.shouldAskUser,
          staySignedIn,
        }}
        validationSchema={createSchema()}
        onSubmit={submit}
      >
        {/* While the phone asks for a face or a finger, the keyboard would be in the way. */}
        <LoginForm preferences={preferences} focus={!preferences.biometricsEnabled} />
      </Form>
      <MultipleChoiceDialog
        visible={visible}
        onClose={onClose}
        closeOnOutsidePress={false}
        titleID="errorLoginModal"
        title={hmm_didnt_work}
        description={message}
        choices={[{ text: common.localeStrings.try_again, onPress: onClose, type: 'primary' }]}
        showCancel
        cancelText={forgot_pwd}
        onCancel={() => {
          openForgotPassword()
          onClose()
        }}
      />
    </SafeAreaView>
  )
}

const createSchema = () =>
  object({
    email: string().email(localeStrings.please_enter_valid_email).required(localeStrings.please_enter_email),
    password: string().required(localeStrings.please_enter_pwd),
  })
