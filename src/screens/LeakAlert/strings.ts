import { localise } from '../../utils/localeStrings'

export const english = {
  leak_sensor: 'leak sensor',
  has_leak: "You've Got a Leak",
  has_leak_description_1a: 'Your {0} just alerted us that it has detected a leak.',
  has_leak_description_1b: 'We’ve created a service request for your maintenance team.',
  has_leak_description_2:
    'If you are home, please check the sensor. You can mark it as a false alarm and we’ll close the service request.',
  confirm_leak: 'Confirm Leak',
  mark_false_alarm: 'Mark as False Alarm',
  additional_details: 'Would you like to provide any additional details?',
  share_more_details: 'Share more details',
  confirm_leak_thankyou: 'Thank you for confirming the leak',
  created_service_request: 'We’ve created a service request and your maintenance team will be notified soon.',
  additonal_questions:
    'If you have any questions or additional concerns, please feel free to reach out to your property manager.',
  false_alarm: 'False Alarm',
  false_alarm_cause: 'What caused the false alarm?',
  minor_leak: 'Minor leak, cleaned quickly',
  spilled_water: 'Splashed or spilled water accidentally',
  condensation_on_sensor: 'Condensation on sensor',
  leak_reason_unsure: 'I’m not sure',
  other_reason: 'Other (Please explain)',
  report_thankyou: 'Thank you for reporting the false alarm',
  closing_service_request: 'We’ve closed out the service request.',
  update_failed: 'Failed to update leak status',
  details: 'The text',
  prevent_back: "You haven't sent your answer. Are you sure you want to leave?",
}

export const spanish: Record<keyof typeof english, string> = {
  leak_sensor: 'sensor de fuga de agua',
  has_leak: 'Tienes una fuga de agua',
  has_leak_description_1a: 'Tu {0} nos acaba de alertar que ha detectado una fuga de agua.',
  has_leak_description_1b: 'Hemos creado una solicitud de servicio para tu equipo de mantenimiento.',
  has_leak_description_2:
    'Si estás en casa, comprueba el sensor. Puedes marcarlo como falsa alarma y cerraremos la solicitud de servicio.',
  confirm_leak: 'Confirmar Fuga de Agua',
  mark_false_alarm: 'Marcar Como Falsa Alarma',
  additional_details: '¿Te gustaría dar algún detalle adicional?',
  share_more_details: 'Compartir más detalles',
  confirm_leak_thankyou: 'Gracias por confirmar la fuga de agua.',
  created_service_request:
    'Hemos creado una solicitud de servicio y tu equipo de mantenimiento será notificado pronto.',
  additonal_questions:
    'Si tienes alguna pregunta o inquietud adicional, no dudes en comunicarte con el gerente de tu propiedad.',
  false_alarm: 'Falsa Alarma',
  false_alarm_cause: '¿Qué causó la falsa alarma?',
  minor_leak: 'Fuga menor, limpiada rápidamente.',
  spilled_water: 'Agua salpicada o derramada accidentalmente',
  condensation_on_sensor: 'Condensación en el sensor',
  leak_reason_unsure: 'No estoy seguro',
  other_reason: 'Otro (por favor explique)',
  report_thankyou: 'Gracias por reportar la falsa alarma',
  closing_service_request: 'Hemos cerrado la solicitud de servicio.',
  update_failed: 'Failed to update leak status',
  details: 'El texto',
  prevent_back: 'No has enviado tu respuesta. ¿Estás seguro de que quieres irte?',
}

export const localeStrings = localise(english, spanish)
