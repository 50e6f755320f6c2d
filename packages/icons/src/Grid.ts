/*
 * Builds Grid from SquaresFour, so it shows a two-by-two set of squares.
 */
import { SquaresFourIcon } from 'phosphor-react-native/src/icons/SquaresFour'
import { createIcon } from './createIcon'

export const Grid = createIcon(SquaresFourIcon)
