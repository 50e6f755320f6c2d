/*
 * Builds KabobVertical from DotsThreeVertical, in the same bold weight as Kabob.
 */
import { DotsThreeVerticalIcon } from 'phosphor-react-native/src/icons/DotsThreeVertical'
import { createIcon } from './createIcon'

export const KabobVertical = createIcon(DotsThreeVerticalIcon, 'bold')
