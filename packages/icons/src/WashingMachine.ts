/*
 * Wraps Phosphor's WashingMachine icon under the same name, without a weight.
 */
import { WashingMachineIcon } from 'phosphor-react-native/src/icons/WashingMachine'
import { createIcon } from './createIcon'

export const WashingMachine = createIcon(WashingMachineIcon)
