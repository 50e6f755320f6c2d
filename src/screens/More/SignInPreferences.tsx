import { Skeleton, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { logEvent } from '../../utils/analytics'
import { useBiometricsPreferences, useToggleBiometricsPreferences } from '../../utils/biometrics'
import { clearLoginCredentials } from '../../utils/savedSignIn'
import { useSetStaySignedIn, useStaySignedIn } from '../../utils/startUp'
import { auth } from '../../utils/strings'
import { messages } from './biometricMessages'
import { biometricsChanged, staySignedInChanged } from './events'
import { SwitchRow } from './SwitchRow'
import { useStoredSwitch } from './useStoredSwitch'

/** How the resident stays signed in on this phone. */
export default function SignInPreferences() {
  const { spacing } = useTheme()
  const { data: staySignedIn } = useStaySignedIn()
  const { data: biometrics } = useBiometricsPreferences()
  const { mutateAsync: setStaySignedIn } = useSetStaySignedIn()
  const { mutateAsync: toggleBiometrics } = useToggleBiometricsPreferences()

  const staying = useStoredSwitch(staySignedIn, async (on) => {
    await setStaySignedIn(on)
    logEvent(staySignedInChanged(on))
  })
  const recognition = useStoredSwitch(biometrics?.biometricsEnabled === true, async (on) => {
    // Switched off, the phone has no sign-in left to give out.
    if (!on) await clearLoginCredentials()
    await toggleBiometrics(on)
    logEvent(biometricsChanged(on))
  })

  if (staySignedIn === undefined || !biometrics)
    return [0, 1].map((row) => <Skeleton key={row} height={50} style={{ marginBottom: 16 }} />)

  const { stay_signed_in, type_sign_in, formatString } = auth.localeStrings
  const { supportsBiometry, supportedBiometryType } = biometrics
  return (
    <View style={{ gap: spacing.xxs }}>
      <SwitchRow label={stay_signed_in} {...staying} />
      {supportsBiometry && supportedBiometryType && (
        <SwitchRow label={formatString(type_sign_in, messages[supportedBiometryType].label)} {...recognition} />
      )}
    </View>
  )
}
