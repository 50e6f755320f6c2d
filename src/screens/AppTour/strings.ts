/*
 * Holds the app tour's texts in English and Spanish and joins them into one exported object. The
 * English table sets the keys, the Spanish table is type-checked against them, and localise
 * receives both.
 */
import { localise } from '../../utils/localeStrings'

/**
 * A new text starts here, since the keys of this object are the list that the Spanish table must
 * match. The menu path in skip_tour_text is written out, not built from app_tour, so changing one
 * leaves the other as it was.
 */
export const english = {
  overview_intro:
    'Comfort, security and convenience in the palm of your hands. Explore below to learn how to make the most of your new home',
  dashboard_text: 'Customize your dashboard to get the most out of your smart home',
  smart_home_text: 'One place for all your smart home needs',
  access_text: 'Protected personal and community access control',
  community_text: 'Engage with your community in one place',
  privacy_title: 'Habitra Privacy',
  privacy_text: 'We keep your personal information safe, private and secure',
  help_title: 'What if I need help?',
  help_text: 'Get expert help from Habitra and your community',
  viewed: 'Viewed',
  app_tour: 'App Tour',
  help_support: 'Help & Support',
  skip_tour_title: 'Skip Tour?',
  skip_tour_text: 'You can always come back to the App tour by going to the menu and tapping About > App Tour.',
  skip_for_now: 'Skip for now',
}

/**
 * The Record type makes a missing or an extra key a compile error: adding a key to english alone
 * stops the build until it has a Spanish text here. It can't tell whether a text was really
 * translated.
 */
export const spanish: Record<keyof typeof english, string> = {
  overview_intro:
    'Comodidad, seguridad y conveniencia en la palma de tus manos. Explora a continuación para aprender cómo aprovechar al máximo tu nuevo hogar.',
  dashboard_text: 'Personaliza tu panel para aprovechar al máximo tu hogar inteligente',
  smart_home_text: 'Un lugar para todas las necesidades de tu hogar inteligente',
  access_text: 'Control de acceso personal y comunitario protegido',
  community_text: 'Interactúa con tu comunidad en un solo lugar',
  privacy_title: 'Privacidad de Habitra',
  privacy_text: 'Mantenemos tu información personal segura, privada y protegida',
  help_title: '¿Qué pasa si necesito ayuda?',
  help_text: 'Obtén ayuda experta de Habitra y tu comunidad',
  viewed: 'Visto',
  app_tour: 'Recorrido por la Aplicación',
  help_support: 'Servicio de asistencia',
  skip_tour_title: '¿Omitir recorrido?',
  skip_tour_text:
    'Siempre puedes volver al recorrido de la aplicación yendo al menú y tocando Acerca de > Recorrido de la aplicación.',
  skip_for_now: 'Omitir por ahora',
}

export const localeStrings = localise(english, spanish)
