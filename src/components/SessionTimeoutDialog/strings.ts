import { localise } from '../../utils/localeStrings'

export const english = {
  signed_out_title: 'You’ve been signed out',
  signed_out_description: "For your security, you've been signed out due to inactivity.",
  signed_out_description_long:
    "For your security, you've been signed out due to inactivity. To stay signed in longer, enable the setting under Account Settings or on the Sign-in screen.",
}

export const spanish: Record<keyof typeof english, string> = {
  signed_out_title: 'Se ha cerrado tu sesión',
  signed_out_description: 'Por tu seguridad, se ha cerrado tu sesión debido a inactividad.',
  signed_out_description_long:
    'Por tu seguridad, se ha cerrado tu sesión debido a inactividad. Para permanecer conectado por más tiempo, habilita la configuración en Configuración de Cuenta o en la pantalla de inicio de sesión.',
}

export const localeStrings = localise(english, spanish)
