/*
 * Holds the English and Spanish texts of the app info screen and joins them with localise. The
 * English object sets the keys, and the Spanish one is typed by them, so the two can't drift apart
 * unnoticed.
 */
import { localise } from '../../../utils/localeStrings'

/**
 * The screen lists the feature keys by hand. A new key here compiles without showing up until it
 * is added there too. The order matters as well: features_nine ends the bullets, so a further
 * feature belongs before it, and features_ten stands alone below them.
 */
export const english = {
  habitra_overview_description:
    'The Habitra Resident App, designed with your experience in mind, puts comfort, control, and convenience in the palm of your hand. With custom controls, settings and more, it makes "there\'s no place like home" ring even truer.',
  app_features_header: 'You’ll love the ability to:',
  features_one: 'Lock and unlock your door or adjust your thermostat from anywhere',
  features_two: 'Create custom schedules for your thermostat to save money and energy',
  features_three: 'Grant unique, time-bound access codes to family, friends, and service providers',
  features_four: 'Set up automations to simplify daily routines',
  features_five: 'Issue voice commands with Amazon Alexa and Google Assistant',
  features_six: 'Be alerted immediately of possible leaks in your home',
  features_seven: 'Review your lock activity to see when guests or maintenance visted',
  features_eight: 'Link your Ring account for one less app to manage',
  features_nine: 'And more!',
  features_ten: 'Habitra - Home, the way you like it',
}

/**
 * The Record type demands each English key and refuses extra ones, but it can't tell whether a
 * text was really translated. Bullets must differ from each other here too, since the screen uses
 * them as keys.
 */
export const spanish: Record<keyof typeof english, string> = {
  habitra_overview_description:
    'La aplicación Habitra Resident, diseñada pensando en tu experiencia, pone comodidad, control y conveniencia en la palma de tu mano. Con controles personalizados, configuraciones y más, hace que "no hay lugar como el hogar" suene aún más cierto.',
  app_features_header: 'Te encantará la capacidad de:',
  features_one: 'Bloquear y desbloquear tu puerta o ajustar tu termostato desde cualquier lugar',
  features_two: 'Crear horarios personalizados para tu termostato para ahorrar dinero y energía',
  features_three:
    'Otorgar códigos de acceso únicos y con plazos determinados a familiares, amigos y proveedores de servicios',
  features_four: 'Configurar automatizaciones para simplificar rutinas diarias',
  features_five: 'Emitir comandos de voz con Amazon Alexa y el Asistente de Google',
  features_six: 'Recibir alertas inmediatas de posibles fugas en tu hogar',
  features_seven:
    'Revisar la actividad de tu cerradura para ver cuándo visitaron invitados o personal de mantenimiento.',
  features_eight: 'Vincular tu cuenta de Ring para administrar una aplicación menos',
  features_nine: '¡Y más!',
  features_ten: 'Habitra - Tu hogar, a tu manera',
}

/**
 * The screen reads its texts from this object by key and never picks a language itself.
 */
export const localeStrings = localise(english, spanish)
