/*
 * Builds TennisRacket from the glyph that Phosphor spells Racquet.
 */
import { RacquetIcon } from 'phosphor-react-native/src/icons/Racquet'
import { createIcon } from './createIcon'

export const TennisRacket = createIcon(RacquetIcon)
