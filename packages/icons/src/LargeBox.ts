/*
 * Builds LargeBox from Phosphor's Cube glyph, so it shows a plain cube.
 */
import { CubeIcon } from 'phosphor-react-native/src/icons/Cube'
import { createIcon } from './createIcon'

export const LargeBox = createIcon(CubeIcon)
