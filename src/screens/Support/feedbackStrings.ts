import { localise } from '../../utils/localeStrings'

export const english = {
  enter_feedback_prompt: "Your suggestions and ideas help us shape the future of Habitra's resident experience!",
  if_need_help_text: 'If you need help, please visit our',
  help_center: 'Help Center',
  reach_out_to: 'or reach out to',
  submit_feedback: 'Submit feedback',
  submitting_label: 'Submitting...',
  thank_you_submitting: 'Thank you for your feedback!',
  customer_support_text: 'Customer Support',
  how_satisfied_with_app_prompt: 'How satisfied are you with your app experience? (optional)',
  come_back_anytime_prompt: 'Come back to this section any time you want to send us your thoughts.',
  more_in_depth_prompt:
    "Have more in-depth feedback you'd like to share? Tap below for information about additional opportunities to get involved.",
  feedback_required: 'Feedback is a required field',
  may_have_arrived: "We don't know whether your feedback has arrived. If you send it again, it may arrive twice.",
  prevent_back: "You haven't sent your feedback. Are you sure you want to leave?",
}

export const spanish: Record<keyof typeof english, string> = {
  enter_feedback_prompt:
    '¡Tus sugerencias e ideas nos ayudan a dar forma al futuro de la experiencia para residentes de Habitra!',
  if_need_help_text: 'Si necesitas ayuda, visita nuestro',
  help_center: 'Centro de Asistencia',
  reach_out_to: 'o comunícate con',
  submit_feedback: 'Enviar comentarios',
  submitting_label: 'Enviando...',
  thank_you_submitting: '¡Gracias por tus comentarios!',
  customer_support_text: 'Soporte al Cliente',
  how_satisfied_with_app_prompt: '¿Qué tan satisfecho estás con tu experiencia con la aplicación? (opcional)',
  come_back_anytime_prompt: 'Vuelve a esta sección cada vez que quieras enviarnos tu opinión.',
  more_in_depth_prompt:
    '¿Tienes comentarios más detallados que te gustaría compartir? Toca a continuación para obtener información sobre oportunidades adicionales para participar.',
  feedback_required: 'Los comentarios es un campo requerido',
  may_have_arrived: 'No sabemos si tus comentarios han llegado. Si los envías de nuevo, pueden llegar dos veces.',
  prevent_back: 'No has enviado tus comentarios. ¿Estás seguro que quieres irte?',
}

export const localeStrings = localise(english, spanish)
