/*
 * Holds the wording of the tour's detail pages in English and Spanish and combines both tables
 * into the one object the pages read. The English table defines which keys exist, and the Spanish
 * one is typed against it, so the two cannot drift apart in keys without a type error. Both are
 * flat, with the page or topic in the key and not in nested objects. The pages take plain strings
 * from the combined object while rendering and pass them on as titles, paragraphs or list
 * messages; no text has placeholders to fill in.
 */
import { localise } from '../../../utils/localeStrings'

/**
 * Renaming a key here affects the Spanish table and the page that reads it. A number in a key
 * pairs a title with its text but does not fix the order on screen: smart home feature 6 is shown
 * between 3 and 4. A trailing b marks a second paragraph of the same feature, as in
 * app_tour_security_text_2b. The privacy page takes its intro from app_tour_privacy_intro but its
 * features from the app_tour_security keys. Of the two community_presets texts a resident sees one
 * at a time, so each must make sense alone.
 */
export const english = {
  app_tour_dashboard_intro: 'A versatile space to make the most of your smart experience',
  app_tour_dashboard_title_1: 'Customizable widgets',
  app_tour_dashboard_text_1:
    "Your Habitra dashboard allows you to choose what's most important. Simply tap the edit Dashboard icon to adjust your preferences",

  app_tour_smarthome_intro: 'One place for all your smart home needs',
  app_tour_smarthome_title_1: 'Intuitive smart device controls',
  app_tour_smarthome_text_1:
    'Control all your smart devices with one tap right from the dashboard or the smart home tab',
  app_tour_smarthome_title_2: 'One tap for many devices',
  app_tour_smarthome_text_2:
    'Scenes let you trigger multiple devices at the same time with one tap to simplify your life',
  app_tour_smarthome_title_3: 'Streamlined automations',
  app_tour_smarthome_text_3: 'Ensure your home feels just right with automatic actions based on your activity',
  app_tour_smarthome_title_4: 'Keep track of your smart home',
  app_tour_smarthome_text_4:
    'Habitra helps you easily keep track of the activity history of your smart home for 30 days',
  app_tour_smarthome_title_5: 'Voice Control',
  app_tour_smarthome_text_5: 'Use Alexa, Siri and Google Assistant to control your devices by voice.',
  visit_marketplace_integrations: 'Visit Avatar > Marketplace to set up integrations',
  app_tour_smarthome_title_6: 'Community Preset Schedule',
  community_presets_opt_out:
    "Good news — your thermostat is set up with Community Preset schedules to help you save on energy and lower your utility bills. These schedules manage heating and cooling to reduce energy waste. If you'd rather manage your thermostat yourself, you can opt out at any time.",
  community_presets_opt_in:
    'Want to save on energy and lower your utility bills? Our new Community Preset schedules are here to help. These schedules manage your heating and cooling to cut down on energy waste, and you can easily opt in to apply them to your thermostat.',

  app_tour_access_intro: 'Rest easy knowing your community is protected by our connected access platform',
  app_tour_access_title_1: 'Secure community access',
  app_tour_access_text_1: 'Move through your community with peace of mind, in control from your Habitra app',
  app_tour_access_title_2: 'Your Home. Your Control',
  app_tour_access_text_2: 'Your smart locks work from the app or by hand, and you decide in the app who can come in',
  app_tour_access_title_3: 'Frictionless guest access',
  app_tour_access_text_3: 'Stay in control of who has access: give guests credentials that work only when needed',
  app_tour_access_title_4: 'See who is at the door',
  app_tour_access_text_4:
    "Your community's Habitra video intercoms let you see visitors, speak with them and let them in, all from one app",

  app_tour_community_intro: 'Engage with your community anytime',
  app_tour_community_title_1: 'One tap for on-site help',
  app_tour_community_text_1: 'With Habitra you can create service requests for maintenance or administrative issues',
  app_tour_community_title_2: 'Never miss a beat',
  app_tour_community_text_2:
    'The Community Broadcast feed keeps you up to date with announcements from your community staff',

  app_tour_privacy_intro: 'We keep your personal information safe, private and secure',
  app_tour_security_title_1: 'Your home is your safe place',
  app_tour_security_text_1: 'Habitra values your privacy and is committed to the physical security of your home',
  app_tour_security_title_2: 'Security is our priority',
  app_tour_security_text_2: 'We respect your data and keep it secure',
  app_tour_security_text_2b:
    'We are open about how we handle information. If you have questions or concerns, you can always get in touch',
  app_tour_security_title_3: 'What we collect & why',
  app_tour_security_text_3:
    'Together with your community, we use personal information responsibly to give you a smart living experience',
  app_tour_security_text_3b: 'Some features may ask for Bluetooth or location services',
  view_privacy_policy: 'For more details, view our complete Privacy Policy at:',

  app_tour_help_intro: "We're here to get you the right type of help",
  contact_habitra_for: 'Contact Habitra for:',
  help_question_1: 'Questions about your Habitra app',
  help_question_2: 'Questions about your smart devices',
  help_question_3: 'Questions about your Habitra installation',
  contact_community_for: 'Contact your Community for:',
  help_question_4: 'Questions about your HVAC system',
  help_question_5: 'Questions about your payments and fees',
  help_question_6: 'Questions about your Habitra account access',
}

/**
 * The Record type makes a missing key an error, and since this is an object literal, an extra one
 * too: deleting help_question_6 from the English table alone would stop this one from compiling.
 * The check covers keys only. A changed English sentence leaves its old translation in place
 * unnoticed, so edit both together. Texts that lead into something keep their colon in both
 * languages, such as view_privacy_policy, which is followed by the address. Help questions 1 to 3
 * must differ from each other, and so must 4 to 6, because the help page uses the texts as React
 * keys.
 */
export const spanish: Record<keyof typeof english, string> = {
  app_tour_dashboard_intro: 'Un espacio versátil para aprovechar al máximo tu experiencia inteligente',
  app_tour_dashboard_title_1: 'Widgets personalizables',
  app_tour_dashboard_text_1:
    'Tu panel de Habitra te permite elegir lo que es más importante. Simplemente toca el ícono de edición del Panel de control para ajustar tus preferencias',

  app_tour_smarthome_intro: 'Un lugar para todas las necesidades de tu hogar inteligente',
  app_tour_smarthome_title_1: 'Controles intuitivos de dispositivos inteligentes',
  app_tour_smarthome_text_1:
    'Controla todos tus dispositivos inteligentes con un toque directamente desde el tablero o la pestaña de hogar inteligente',
  app_tour_smarthome_title_2: 'Un toque para muchos dispositivos',
  app_tour_smarthome_text_2:
    'Las escenas te permiten activar varios dispositivos al mismo tiempo con un solo toque para simplificar tu vida.',
  app_tour_smarthome_title_3: 'Automatizaciones optimizadas',
  app_tour_smarthome_text_3:
    'Asegúrate de que tu hogar se sienta bien con acciones automáticas basadas en tu actividad',
  app_tour_smarthome_title_4: 'Realiza un seguimiento de tu hogar inteligente',
  app_tour_smarthome_text_4:
    'Habitra te ayuda a realizar un seguimiento sencillo del historial de actividad de tu hogar inteligente durante 30 días',
  app_tour_smarthome_title_5: 'Control de voz',
  app_tour_smarthome_text_5: 'Utiliza Alexa, Siri y el Asistente de Google para controlar tus dispositivos por voz.',
  visit_marketplace_integrations: 'Visita Avatar > Marketplace para configurar integraciones',
  app_tour_smarthome_title_6: 'Horario de Preset Comunitario',
  community_presets_opt_out:
    'Buenas noticias — tu termostato está configurado con horarios de Preset Comunitario para ayudarte a ahorrar en energía y reducir tus facturas de servicios públicos. Estos horarios gestionan la calefacción y la refrigeración para reducir el desperdicio de energía. Si prefieres gestionar tu termostato tú mismo, puedes optar por no participar en cualquier momento.',
  community_presets_opt_in:
    '¿Quieres ahorrar en energía y reducir tus facturas de servicios públicos? Nuestros nuevos horarios de Preset Comunitario están aquí para ayudarte. Estos horarios gestionan tu calefacción y refrigeración para reducir el desperdicio de energía, y puedes optar fácilmente por aplicarlos a tu termostato.',

  app_tour_access_intro:
    'Descansa tranquilo sabiendo que tu comunidad está protegida por nuestra plataforma de acceso inteligente.',
  app_tour_access_title_1: 'Acceso comunitario seguro',
  app_tour_access_text_1: 'Muévete por tu comunidad con tranquilidad y con el control en tu aplicación Habitra',
  app_tour_access_title_2: 'Tu hogar. Tu control',
  app_tour_access_text_2:
    'Tus cerraduras inteligentes funcionan desde la aplicación o a mano, y en la aplicación decides quién puede entrar',
  app_tour_access_title_3: 'Acceso de invitados sin fricciones',
  app_tour_access_text_3:
    'Mantén el control de quién tiene acceso: genera códigos de invitado que funcionan solo cuando se necesitan',
  app_tour_access_title_4: 'Mira quien esta en la puerta',
  app_tour_access_text_4:
    'Los intercomunicadores de video Habitra de tu comunidad te permiten ver a tus visitantes, hablar con ellos y dejarlos entrar desde una sola aplicación',

  app_tour_community_intro: 'Interactúa con tu comunidad en cualquier momento',
  app_tour_community_title_1: 'Un toque para obtener ayuda en el sitio',
  app_tour_community_text_1:
    'Con Habitra puedes crear solicitudes de servicio para asuntos de mantenimiento o administrativos',
  app_tour_community_title_2: 'Manente al tanto de novedades en tu comunidad.',
  app_tour_community_text_2:
    'Los mensajes de la comunidad te mantienen al día con los anuncios del personal de tu comunidad',

  app_tour_privacy_intro: 'Mantenemos tu información personal segura, privada y protegida',
  app_tour_security_title_1: 'Tu hogar es tu lugar seguro',
  app_tour_security_text_1: 'Habitra valora tu privacidad y está comprometida con la seguridad física de tu hogar',
  app_tour_security_title_2: 'La seguridad es nuestra prioridad',
  app_tour_security_text_2: 'Respetamos tus datos y los mantenemos seguros',
  app_tour_security_text_2b:
    'Somos transparentes sobre cómo tratamos la información. Si tienes preguntas o inquietudes, siempre puedes comunicarte con nosotros',
  app_tour_security_title_3: 'Qué recopilamos y por qué',
  app_tour_security_text_3:
    'Junto con tu comunidad, usamos la información personal de forma responsable para ofrecerte una experiencia de vida inteligente',
  app_tour_security_text_3b: 'Algunas funciones pueden pedir Bluetooth o servicios de ubicación',
  view_privacy_policy: 'Para obtener más detalles, consulta nuestra Política de privacidad completa en:',

  app_tour_help_intro: 'Estamos aquí para brindarte el tipo de ayuda adecuado',
  contact_habitra_for: 'Comunícate con Habitra para:',
  help_question_1: 'Preguntas sobre tu aplicación Habitra',
  help_question_2: 'Preguntas sobre tus dispositivos inteligentes',
  help_question_3: 'Preguntas sobre tu instalación Habitra',
  contact_community_for: 'Comunícate con tu comunidad para:',
  help_question_4: 'Preguntas sobre tu sistema de aire acondicionado.',
  help_question_5: 'Preguntas sobre tus pagos y tarifas',
  help_question_6: 'Preguntas sobre el acceso a tu cuenta Habitra',
}

/**
 * This call must stay below both tables: they are constants, and reading them before their
 * initialisers have run would throw when the module loads. English is the first argument and
 * Spanish the second, and the shared key set lets a page read any key whichever table supplies the
 * text. The call runs once per module load, and the detail pages all import this same object. They
 * look up their strings inside the component function, not in constants at the top of their
 * modules. The two tables are exported as well, so importing one directly gives that language
 * alone.
 */
export const localeStrings = localise(english, spanish)
