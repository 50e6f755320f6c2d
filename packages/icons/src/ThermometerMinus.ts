/*
 * Builds ThermometerMinus from ThermometerCold, the counterpart of HeatingCooling's hot glyph.
 */
import { ThermometerColdIcon } from 'phosphor-react-native/src/icons/ThermometerCold'
import { createIcon } from './createIcon'

export const ThermometerMinus = createIcon(ThermometerColdIcon)
