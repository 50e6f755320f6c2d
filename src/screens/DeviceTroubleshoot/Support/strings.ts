/*
 * Holds the texts of the support steps in English and Spanish and joins them into one table that
 * is read by key. The English object sets the keys and the Spanish one is typed by them.
 */
import { localise } from '../../../utils/localeStrings'

/**
 * A key added here fails to compile until Spanish has it too.
 */
export const english = {
  sorry_didnt_work: "We're sorry that didn't work.",
  would_like_support_team: 'Would you like our support team to get in touch with you?',
  yes_contact_me: 'Yes, Contact Me',
  not_now: 'Not now',
  call_habitra_support: 'Call Habitra Support',
  could_not_create_ticket: 'Could not create support ticket',
  error_creating_support_ticket: 'Error creating support ticket',
  ticket_may_have_arrived:
    "We don't know whether your ticket has reached our support team. Check your chat before you send it again.",
  support_will_contact_you:
    'Someone from our support team will get in touch with you via chat. We have opened a support ticket and you can continue the conversation by opening the chat.',
  ticket_number: 'TICKET {0}',
  submitted_at: 'Submitted: {0}',
  preferred_contact: 'preferred contact',
  request_troubleshooting: 'Request: Troubleshooting completed',
  open_chat: 'Open Chat',
}

/**
 * The type checks the keys, not the words: a translation of 'TICKET {0}' that lost its `{0}` would
 * still compile.
 */
export const spanish: Record<keyof typeof english, string> = {
  sorry_didnt_work: 'Lamentamos que no haya funcionado.',
  would_like_support_team: '¿Te gustaría que nuestro equipo de soporte se pusiera en contacto contigo?',
  yes_contact_me: 'Sí, Contáctame',
  not_now: 'Ahora no',
  call_habitra_support: 'Llama al Soporte de Habitra',
  could_not_create_ticket: 'No se pudo crear el ticket de soporte',
  error_creating_support_ticket: 'Error al crear ticket de soporte',
  ticket_may_have_arrived:
    'No sabemos si tu ticket ha llegado a nuestro equipo de soporte. Revisa tu chat antes de volver a enviarlo.',
  support_will_contact_you:
    'Alguien de nuestro equipo de soporte se pondrá en contacto contigo por chat. Hemos abierto un ticket de soporte y puedes continuar la conversación abriendo el chat.',
  ticket_number: 'TICKET {0}',
  submitted_at: 'Enviado: {0}',
  preferred_contact: 'contacto preferido',
  request_troubleshooting: 'Solicitud: Resolución de Problemas completada',
  open_chat: 'Abrir Chat',
}

/**
 * Both tables have the same shape, so their types can't tell them apart; the order of the
 * arguments does.
 */
export const localeStrings = localise(english, spanish)
