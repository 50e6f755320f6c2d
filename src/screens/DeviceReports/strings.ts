/*
 * Holds the texts of the report form, its errors and the thanks screen, in English and Spanish.
 * Most are read by their key, but the labels of the issues are looked up by a key built from the
 * issue's code. Texts with {0} are templates, which the form fills in before showing them.
 */
import { localise } from '../../utils/localeStrings'

/**
 * Each issue code needs a key that begins with issue_: 'other' is shown with issue_other. A new
 * code therefore needs a text in both tables. In error_details_length the {0} becomes the limit,
 * giving "at most 500 characters".
 */
export const english = {
  report_device_issue: 'Report Device Issue',
  issue_question: 'What is not working as expected with {0}',
  issue_always_offline: 'The device is always offline',
  issue_slow_app_response: 'It takes a long time to send or receive commands from the app',
  issue_not_responding_to_app_commands: 'Nothing happens when I send commands from the app',
  issue_different_values_in_app_than_device: 'The app shows a different status or value than the physical device',
  issue_battery_draining_fast: "The device's battery drains too fast",
  issue_broken_or_malfunctioning: 'The device is broken or malfunctioning',
  issue_other: 'Other',
  details_label: 'Share more details',
  button_report_issue: 'Report Issue',
  error_details_required: '"Details" is a required field',
  error_details_length: '"Details" must be at most {0} characters',
  may_have_arrived: "We don't know whether your report has arrived. If you send it again, it may arrive twice.",
  title: 'Thank you for your feedback!',
  content_1: 'Your input helps us fix issues and improve our products.',
  content_2: 'This form is for sharing device performance feedback. If you need help, please contact Habitra support.',
  button_get_support: 'Get Support',
}

/**
 * The type demands the same keys as the English table, but it can't see inside the texts: a {0}
 * dropped in a translation would go unnoticed, and the device's name or the limit would be
 * missing.
 */
export const spanish: Record<keyof typeof english, string> = {
  report_device_issue: 'Reportar Problema de Dispositivo',
  issue_question: '¿Qué no funciona como se esperaba con {0}?',
  issue_always_offline: 'El dispositivo siempre está sin conexión',
  issue_slow_app_response: 'Se tarda mucho en enviar o recibir comandos desde la aplicación',
  issue_not_responding_to_app_commands: 'No pasa nada cuando envío comandos desde la aplicación',
  issue_different_values_in_app_than_device:
    'La aplicación muestra un estado o valor diferente al del dispositivo físico',
  issue_battery_draining_fast: 'La batería del dispositivo se agota demasiado rápido',
  issue_broken_or_malfunctioning: 'El dispositivo está roto o no funciona correctamente',
  issue_other: 'Otro',
  details_label: 'Comparte más detalles',
  button_report_issue: 'Reportar Problema',
  error_details_required: '"Detalles" es un campo obligatorio',
  error_details_length: '"Detalles" debe tener como máximo {0} caracteres',
  may_have_arrived: 'No sabemos si tu reporte ha llegado. Si lo envías de nuevo, puede llegar dos veces.',
  title: '¡Gracias por tus comentarios!',
  content_1: 'Tus comentarios nos ayudan a solucionar problemas y mejorar nuestros productos.',
  content_2:
    'Este formulario es para compartir comentarios sobre el rendimiento del dispositivo. Si necesita ayuda, comuníquese con el soporte de Habitra.',
  button_get_support: 'Obtén Soporte',
}

export const localeStrings = localise(english, spanish)
