import { localise } from '../../utils/localeStrings'

export const english = {
  enable_tfa_title: 'Enable Two-Factor Authentication',
  enable_tfa_description:
    'Keep your account secure. Two-factor authentication adds an additional layer of security to your account by requiring more than just a password to sign in. You can always enable under your Account Settings.',
  enable: 'Enable',
  not_now: 'Not Now',
  dont_show_again: "Don't show me this again",
}

export const spanish: Record<keyof typeof english, string> = {
  enable_tfa_title: 'Habilitar la Autenticación de Dos Factores',
  enable_tfa_description:
    'Mantén tu cuenta segura. La autenticación de dos factores añade una capa adicional de seguridad a tu cuenta al requerir más que solo una contraseña para iniciar sesión. Siempre puedes habilitar en la Configuración de Cuenta.',
  enable: 'Habilitar',
  not_now: 'No Ahora',
  dont_show_again: 'No mostrar esto otra vez',
}

export const localeStrings = localise(english, spanish)
