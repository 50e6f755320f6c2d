/*
 * Builds SunSet from Phosphor's SunHorizon, whereas SunDown is a custom path.
 */
import { SunHorizonIcon } from 'phosphor-react-native/src/icons/SunHorizon'
import { createIcon } from './createIcon'

export const SunSet = createIcon(SunHorizonIcon)
