import { localise } from '../../utils/localeStrings'

export const english = {
  // The form
  error_submitting_form: 'Error submitting form {0}',
  please_enter_valid_zip: 'Please enter a valid zip code',
  no_leading_space: 'Must not begin with a space',
  checking_box: 'By checking the box, you agree to our',
  terms_of_service: 'Terms of Service',
  acknowledge_you_read: 'and acknowledge that you have read our',
  no_browser_application: 'No browser application available to perform this action',
  welcome_account_setup: "Welcome! Let's complete your account set up.",
  enter_zip_code: 'Enter your Zip Code to verify your account',
  first_password_holds: 'Your first try did go through. The password that you chose then is the one that holds.',
  // The dialogs
  link_invalid: 'Sorry, this link is invalid.',
  enter_zip: 'Enter your Zip Code',
  zip_not_valid: 'Zip code is not valid',
  // The preferences
  setup_app_preferences: 'Set your App Preferences',
  enable_face_id: 'Enable Face ID',
  enable_touch_id: 'Enable Touch ID',
  enable_fingerprint: 'Enable Fingerprint',
}

export const spanish: Record<keyof typeof english, string> = {
  error_submitting_form: 'Error al enviar el formulario {0}',
  please_enter_valid_zip: 'Por favor, ingresa un código postal válido',
  no_leading_space: 'No debe comenzar con un espacio',
  checking_box: 'Al marcar la casilla, aceptas nuestros',
  terms_of_service: 'Terms of Service',
  acknowledge_you_read: 'y reconoces que has leído nuestra',
  no_browser_application: 'No hay ninguna aplicación de navegador disponible para realizar esta acción',
  welcome_account_setup: '¡Bienvenido! Completemos la configuración de tu cuenta.',
  enter_zip_code: 'Ingresa tu código postal para verificar tu cuenta',
  first_password_holds: 'Tu primer intento sí se completó. La contraseña válida es la que elegiste entonces.',
  link_invalid: 'Lo sentimos, este enlace no es válido.',
  enter_zip: 'Ingresa tu código postal',
  zip_not_valid: 'El código postal no es válido',
  setup_app_preferences: 'Establece tus Preferencias de Aplicación',
  enable_face_id: 'Activar Face ID',
  enable_touch_id: 'Activar Touch ID',
  enable_fingerprint: 'Activar Huella Digital',
}

export const localeStrings = localise(english, spanish)
