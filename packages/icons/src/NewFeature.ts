/*
 * Builds NewFeature from Phosphor's Sparkle glyph, with no weight given.
 */
import { SparkleIcon } from 'phosphor-react-native/src/icons/Sparkle'
import { createIcon } from './createIcon'

export const NewFeature = createIcon(SparkleIcon)
