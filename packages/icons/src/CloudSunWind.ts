/*
 * Builds CloudSunWind from Phosphor's CloudSun, a glyph of cloud and sun.
 */
import { CloudSunIcon } from 'phosphor-react-native/src/icons/CloudSun'
import { createIcon } from './createIcon'

export const CloudSunWind = createIcon(CloudSunIcon)
