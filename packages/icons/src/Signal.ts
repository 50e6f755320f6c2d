/*
 * Builds Signal from CellSignalFull, so it shows full bars whatever the real strength.
 */
import { CellSignalFullIcon } from 'phosphor-react-native/src/icons/CellSignalFull'
import { createIcon } from './createIcon'

export const Signal = createIcon(CellSignalFullIcon)
