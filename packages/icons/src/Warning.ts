/*
 * Wraps Phosphor's Warning icon without a weight; WarningSolid uses the same icon filled.
 */
import { WarningIcon } from 'phosphor-react-native/src/icons/Warning'
import { createIcon } from './createIcon'

export const Warning = createIcon(WarningIcon)
