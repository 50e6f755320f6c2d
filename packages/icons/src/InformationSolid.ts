/*
 * Builds InformationSolid from Phosphor's Info; the 'fill' weight makes it solid.
 */
import { InfoIcon } from 'phosphor-react-native/src/icons/Info'
import { createIcon } from './createIcon'

export const InformationSolid = createIcon(InfoIcon, 'fill')
