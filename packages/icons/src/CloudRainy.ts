/*
 * Builds CloudRainy from Phosphor's CloudRain glyph, with no weight given.
 */
import { CloudRainIcon } from 'phosphor-react-native/src/icons/CloudRain'
import { createIcon } from './createIcon'

export const CloudRainy = createIcon(CloudRainIcon)
