/*
 * Builds ClapperboardOpen from Phosphor's FilmSlate, whereas Clapperboard is a custom path.
 */
import { FilmSlateIcon } from 'phosphor-react-native/src/icons/FilmSlate'
import { createIcon } from './createIcon'

export const ClapperboardOpen = createIcon(FilmSlateIcon)
