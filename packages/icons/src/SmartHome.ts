/*
 * Builds SmartHome from HouseLine, the same glyph that SmartHomeBold uses.
 */
import { HouseLineIcon } from 'phosphor-react-native/src/icons/HouseLine'
import { createIcon } from './createIcon'

export const SmartHome = createIcon(HouseLineIcon)
