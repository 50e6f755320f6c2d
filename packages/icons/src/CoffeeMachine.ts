/*
 * Builds CoffeeMachine from Phosphor's Coffee glyph, which shows a cup.
 */
import { CoffeeIcon } from 'phosphor-react-native/src/icons/Coffee'
import { createIcon } from './createIcon'

export const CoffeeMachine = createIcon(CoffeeIcon)
