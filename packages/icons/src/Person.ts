/*
 * Builds Person from Phosphor's User, a single figure; Community shows three.
 */
import { UserIcon } from 'phosphor-react-native/src/icons/User'
import { createIcon } from './createIcon'

export const Person = createIcon(UserIcon)
