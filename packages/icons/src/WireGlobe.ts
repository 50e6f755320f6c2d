/*
 * Builds WireGlobe from Phosphor's Globe icon, with no weight passed.
 */
import { GlobeIcon } from 'phosphor-react-native/src/icons/Globe'
import { createIcon } from './createIcon'

export const WireGlobe = createIcon(GlobeIcon)
