/*
 * Builds Envelope from EnvelopeSimple, a different Phosphor glyph from its plain Envelope.
 */
import { EnvelopeSimpleIcon } from 'phosphor-react-native/src/icons/EnvelopeSimple'
import { createIcon } from './createIcon'

export const Envelope = createIcon(EnvelopeSimpleIcon)
