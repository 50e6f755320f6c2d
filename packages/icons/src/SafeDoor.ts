/*
 * Builds SafeDoor from Phosphor's Vault glyph, with no weight given.
 */
import { VaultIcon } from 'phosphor-react-native/src/icons/Vault'
import { createIcon } from './createIcon'

export const SafeDoor = createIcon(VaultIcon)
