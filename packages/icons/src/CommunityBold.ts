/*
 * Builds CommunityBold from Community's UsersThree glyph; only the weight argument differs.
 */
import { UsersThreeIcon } from 'phosphor-react-native/src/icons/UsersThree'
import { createIcon } from './createIcon'

export const CommunityBold = createIcon(UsersThreeIcon, 'bold')
