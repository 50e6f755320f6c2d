import type { BiometryType } from '../../../utils/biometrics'
import { auth } from '../../../utils/strings'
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
      return auth.localeStrings.use_biometric_label
  }
}
