import { otherwise } from '@habitra/utils'
import type { BiometryType } from '../../../utils/biometrics'
import { auth } from '../../../utils/strings'
import { localeStrings } from '../strings'

export function biometryLabel(type: BiometryType | null) {
  const { use_biometric_label } = auth.localeStrings
  switch (type) {
    case 'FaceID':
      return localeStrings.sign_in_with_face_id
    case 'TouchID':
      return localeStrings.sign_in_with_touch_id
    case 'Fingerprint':
      return localeStrings.fingerprint_sign_in
    case null:
      return use_biometric_label
    default:
      return otherwise(type, use_biometric_label)
  }
}
