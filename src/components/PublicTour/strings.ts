/*
 * Holds the tour's texts in two languages and joins them into the `localeStrings` that screens
 * read.
 */
import { localise } from '../../utils/localeStrings'

export const english = {
  tour: 'What the app can do',
  tour_feature_control: 'Control everyday life in your smart home',
  tour_feature_access: 'Share and manage all access to your home',
  tour_feature_community: 'Engage with your connected community',
}

/**
 * Typed by the keys of `english`, so a text added there without a Spanish one fails the type
 * check.
 */
export const spanish: Record<keyof typeof english, string> = {
  tour: 'Lo que puede hacer la aplicación',
  tour_feature_control: 'Controla la vida cotidiana en tu hogar inteligente',
  tour_feature_access: 'Comparte y gestiona todos los accesos a tu casa',
  tour_feature_community: 'Interactúa con tu comunidad conectada',
}

export const localeStrings = localise(english, spanish)
