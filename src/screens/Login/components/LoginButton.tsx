import { useFieldValue, useFormActions, useIsFormSubmitting, useSubmitForm } from '@habitra/forms'
import { Button } from '@habitra/native-ui'
import { useEffect, useEffectEvent } from 'react'
import { Keyboard } from 'react-native'
import type { BiometricsPreferences } from '../../../utils/biometrics'
import { getLoginCredentials } from '../../../utils/savedSignIn'
import { auth } from '../../../utils/strings'

/** Submits the form. A saved sign-in is tried as soon as the button is shown. */
export function LoginButton({ preferences }: { preferences: BiometricsPreferences }) {
  const submit = useSubmitForm()
  const isSubmitting = useIsFormSubmitting()
  useSavedSignIn(preferences.biometricsEnabled === true)
  return (
    <Button disabled={isSubmitting} isLoading={isSubmitting} onPress={submit} style={{ marginTop: 'auto' }}>
      {auth.localeStrings.sign_in}
    </Button>
  )
}

function useSavedSignIn(isEnabled: boolean) {
  const isWanted = useFieldValue<boolean>('biometric')
  const { addValues, setValue, submit } = useFormActions()

  const signIn = useEffectEvent(async () => {
    if (!isEnabled || !isWanted) return
    Keyboard.dismiss()
    const saved = await getLoginCredentials().catch(() => false as const)
    if (!saved) return // Nobody asked for it: the resident types instead.
    addValues({ email: saved.username, password: saved.password, loggedInWithBiometric: true })
    await submit()
    setValue('loggedInWithBiometric', false)
  })
  useEffect(() => void signIn(), [])
}
