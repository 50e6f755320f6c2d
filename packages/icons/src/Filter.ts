/*
 * Builds Filter from the glyph that Phosphor calls Funnel.
 */
import { FunnelIcon } from 'phosphor-react-native/src/icons/Funnel'
import { createIcon } from './createIcon'

export const Filter = createIcon(FunnelIcon)
