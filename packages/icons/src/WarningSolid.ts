/*
 * Takes the same Phosphor icon as Warning, but asks for the 'fill' weight.
 */
import { WarningIcon } from 'phosphor-react-native/src/icons/Warning'
import { createIcon } from './createIcon'

export const WarningSolid = createIcon(WarningIcon, 'fill')
