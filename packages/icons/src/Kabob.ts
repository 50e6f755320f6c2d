/*
 * Builds Kabob from DotsThree, the horizontal row; KabobVertical stacks the dots.
 */
import { DotsThreeIcon } from 'phosphor-react-native/src/icons/DotsThree'
import { createIcon } from './createIcon'

export const Kabob = createIcon(DotsThreeIcon, 'bold')
