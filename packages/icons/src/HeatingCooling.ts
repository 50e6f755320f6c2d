/*
 * Builds HeatingCooling from ThermometerHot, so only the hot side is shown.
 */
import { ThermometerHotIcon } from 'phosphor-react-native/src/icons/ThermometerHot'
import { createIcon } from './createIcon'

export const HeatingCooling = createIcon(ThermometerHotIcon)
