/*
 * Builds Community from UsersThree, the same glyph that CommunityBold uses.
 */
import { UsersThreeIcon } from 'phosphor-react-native/src/icons/UsersThree'
import { createIcon } from './createIcon'

export const Community = createIcon(UsersThreeIcon)
