import { useBiometricsPreferences, type BiometryType } from '../../utils/biometrics'

/** What residents read before they let the phone sign them in. */
export const messages: Record<BiometryType, { label: string; assistiveText: string }> = {
  FaceID: {
    label: 'Face ID',
    assistiveText:
      'Face ID allows you to securely access the Habitra app using facial recognition instead of your password. It is not recommended that you enable this feature if someone else has facial recognition enabled on your mobile device.',
  },
  TouchID: {
    label: 'Touch ID',
    assistiveText:
      'Touch ID allows you to securely access the Habitra app using your fingerprint instead of your password. It is not recommended that you enable this feature if someone else has enabled Touch ID on your mobile device.',
  },
  Fingerprint: {
    label: 'Fingerprint',
    assistiveText:
      'This allows you to securely access the Habitra app using your fingerprint instead of your password. It is not recommended that you enable this feature if someone else has enabled fingerprint recognition on your mobile device.',
  },
}

/** The text for this phone, null where it recognises nobody. */
export function useBiometricMessage() {
  const { data } = useBiometricsPreferences()
  return data?.supportsBiometry && data.supportedBiometryType
    ? messages[data.supportedBiometryType].assistiveText
    : null
}
