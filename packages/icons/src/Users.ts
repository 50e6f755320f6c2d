/*
 * Wraps Phosphor's icon of the same name, with no weight passed.
 */
import { UsersIcon } from 'phosphor-react-native/src/icons/Users'
import { createIcon } from './createIcon'

export const Users = createIcon(UsersIcon)
