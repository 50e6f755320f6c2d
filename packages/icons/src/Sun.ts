/*
 * Builds Sun from Phosphor's full Sun; SunSet uses SunHorizon instead.
 */
import { SunIcon } from 'phosphor-react-native/src/icons/Sun'
import { createIcon } from './createIcon'

export const Sun = createIcon(SunIcon)
