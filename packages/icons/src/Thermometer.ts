/*
 * Builds Thermometer from Phosphor's Thermometer; Thermostat uses the Simple variant.
 */
import { ThermometerIcon } from 'phosphor-react-native/src/icons/Thermometer'
import { createIcon } from './createIcon'

export const Thermometer = createIcon(ThermometerIcon)
