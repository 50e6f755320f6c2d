/*
 * Builds CheckSolid from the bare Check glyph, in bold, not fill.
 */
import { CheckIcon } from 'phosphor-react-native/src/icons/Check'
import { createIcon } from './createIcon'

export const CheckSolid = createIcon(CheckIcon, 'bold')
