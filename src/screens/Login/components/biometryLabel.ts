import type { BiometryType } from '../../../utils/biometrics'
import { localeStrings } from '../strings'

export function biometryLabel(type: BiometryType | null) {
  switch (type) {
    case 'FaceID':
      return localeStrings.sign_in_with_face_id
    case 'TouchID':
      return localeStrings.sign_in_with_touch_id
    case 'Fingerprint':
      return localeStrings.fingerprint_sign_in
    default:
      return localeStrings.use_biometric_label
  }
}
