import { localise } from '../../utils/localeStrings'

// The support address stands between the last two: hence their blanks.
export const english = {
  account_coming_soon_title: 'Ready to get started?',
  account_coming_soon_text_a: "When your community is ready, you'll receive a welcome email from ",
  account_coming_soon_text_b: ' with instructions on how to finish setting up your account',
}

export const spanish: Record<keyof typeof english, string> = {
  account_coming_soon_title: '¿Listo para empezar?',
  account_coming_soon_text_a: 'Cuando tu comunidad esté lista, recibirás un correo electrónico de bienvenida de ',
  account_coming_soon_text_b: ' con instrucciones sobre cómo terminar de configurar tu cuenta.',
}

export const localeStrings = localise(english, spanish)
