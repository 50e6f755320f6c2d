/*
 * Builds Gamepad from the glyph that Phosphor calls GameController.
 */
import { GameControllerIcon } from 'phosphor-react-native/src/icons/GameController'
import { createIcon } from './createIcon'

export const Gamepad = createIcon(GameControllerIcon)
