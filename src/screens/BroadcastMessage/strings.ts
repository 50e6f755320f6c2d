import { localise } from '../../utils/localeStrings'

export const localeStrings = localise(
  { attachment_singular: 'Attachment', attachment_plural: 'Attachments' },
  { attachment_singular: 'Adjunto', attachment_plural: 'Adjuntos' },
)
