/*
 * Builds Football from Phosphor's Football, the American ball and not soccer's.
 */
import { FootballIcon } from 'phosphor-react-native/src/icons/Football'
import { createIcon } from './createIcon'

export const Football = createIcon(FootballIcon)
