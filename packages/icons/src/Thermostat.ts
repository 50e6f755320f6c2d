/*
 * Builds Thermostat from ThermometerSimple, so it shows a thermometer, not a dial.
 */
import { ThermometerSimpleIcon } from 'phosphor-react-native/src/icons/ThermometerSimple'
import { createIcon } from './createIcon'

export const Thermostat = createIcon(ThermometerSimpleIcon)
