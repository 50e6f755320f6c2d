/*
 * Builds Crop from Phosphor's Crop glyph, leaving the weight to createIcon.
 */
import { CropIcon } from 'phosphor-react-native/src/icons/Crop'
import { createIcon } from './createIcon'

export const Crop = createIcon(CropIcon)
