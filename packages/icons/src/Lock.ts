/*
 * Builds Lock from Phosphor's Lock glyph; SafeDoor uses the Vault instead.
 */
import { LockIcon } from 'phosphor-react-native/src/icons/Lock'
import { createIcon } from './createIcon'

export const Lock = createIcon(LockIcon)
