/*
 * Builds DiskPlayer from Phosphor's Disc, so it shows the disc itself.
 */
import { DiscIcon } from 'phosphor-react-native/src/icons/Disc'
import { createIcon } from './createIcon'

export const DiskPlayer = createIcon(DiscIcon)
