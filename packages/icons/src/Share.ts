/*
 * Builds Share from ShareNetwork, Phosphor's three linked nodes and not an arrow.
 */
import { ShareNetworkIcon } from 'phosphor-react-native/src/icons/ShareNetwork'
import { createIcon } from './createIcon'

export const Share = createIcon(ShareNetworkIcon)
