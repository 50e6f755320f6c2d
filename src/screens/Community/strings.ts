import { localise } from '../../utils/localeStrings'

export const english = {
  broadcast_new_message: '{0} sent you a new message: “{1}“',
  broadcast_empty_title: 'No Messages yet',
  broadcast_empty_text: "Here you'll find messages and announcements from your community",
  has_attachments: 'Has attachments',
  unit_image: 'Unit Image',
}

export const spanish: Record<keyof typeof english, string> = {
  broadcast_new_message: '{0} te envió un mensaje nuevo: “{1}“',
  broadcast_empty_title: 'Aún no hay mensajes',
  broadcast_empty_text: 'Aquí encontrarás mensajes y anuncios de tu comunidad.',
  has_attachments: 'Tiene archivos adjuntos',
  unit_image: 'Imagen de la unidad',
}

export const localeStrings = localise(english, spanish)
