/*
 * Builds Location45 from NavigationArrow, with no rotation applied here.
 */
import { NavigationArrowIcon } from 'phosphor-react-native/src/icons/NavigationArrow'
import { createIcon } from './createIcon'

export const Location45 = createIcon(NavigationArrowIcon)
