/*
 * Holds the wording of the sign-in in English and Spanish, with the same keys in both tables, and
 * hands the pair to `localise`. Screens are meant to read the texts from its result,
 * `localeStrings`. The English table sets which keys exist, and the Spanish one is typed against
 * it.
 */
import { localise } from '../../utils/localeStrings'

/**
 * The first five keys are spelled like values of `LoginResult` in signIn.ts, but 'mfa_aborted' and
 * 'biometric_error' have no text, so not every result can serve as a key. The "5 minutes" is plain
 * text in both languages and doesn't follow a change of the real limit.
 */
export const english = {
  bad_credentials: 'Please make sure your email and password are correct.',
  no_residence: 'You are not moved into a Habitra-enabled home.',
  too_many_login_attempts: 'Too many failed authentication attemps. Please contact support.',
  network_error: 'We couldn’t connect to our servers. Please verify your phone’s internet connection.',
  unknown_error: 'Unknown error, please try again. Contact support if the issue persists.',
  please_enter_pwd: 'Please enter your password',
  please_enter_email: 'Please enter your email address',
  please_enter_valid_email: 'Please enter a valid email address',
  forgot_pwd: 'Forgot password?',
  hmm_didnt_work: "Hmm...that didn't work.",
  welcome_headline: 'Welcome,',
  sign_in_to_home: 'Sign in to your home',
  sign_in_with_face_id: 'Sign in with Face ID',
  sign_in_with_touch_id: 'Sign in with Touch ID',
  fingerprint_sign_in: 'Fingerprint Sign-in',
  stay_signed_in_micro: 'When disabled, you will be logged out after 5 minutes for security',
}

/**
 * The `Record` type makes a missing or misspelled key a compile error, so a new English text needs
 * its Spanish one in the same change.
 */
export const spanish: Record<keyof typeof english, string> = {
  bad_credentials: 'Por favor, asegúrate de que tu correo electrónico y contraseña sean correctos.',
  no_residence: 'No estás en un hogar habilitado para Habitra.',
  too_many_login_attempts: 'Demasiados intentos fallidos de autenticación. Por favor, contacta a soporte.',
  network_error: 'No pudimos conectarnos a nuestros servidores. Verifica la conexión a Internet de tu teléfono.',
  unknown_error: 'Error desconocido, inténtalo de nuevo. Contacta a soporte si el problema persiste.',
  please_enter_pwd: 'Por favor, ingresa tu contraseña',
  please_enter_email: 'Por favor, ingresa tu dirección de correo electrónico',
  please_enter_valid_email: 'Por favor, ingresa una dirección de correo electrónico válida',
  forgot_pwd: '¿Olvidaste tu contraseña?',
  hmm_didnt_work: 'Mmm...eso no funcionó.',
  welcome_headline: 'Bienvenido,',
  sign_in_to_home: 'Inicia sesión a tu hogar',
  sign_in_with_face_id: 'Iniciar sesión con Face ID',
  sign_in_with_touch_id: 'Iniciar sesión con Touch ID',
  fingerprint_sign_in: 'Iniciar sesión con huella dactilar',
  stay_signed_in_micro: 'Cuando esté deshabilitado, se cerrará tu sesión después de 5 minutos por seguridad',
}

export const localeStrings = localise(english, spanish)
