/*
 * Builds Location from Phosphor's MapPin; Location45 uses a navigation arrow.
 */
import { MapPinIcon } from 'phosphor-react-native/src/icons/MapPin'
import { createIcon } from './createIcon'

export const Location = createIcon(MapPinIcon)
