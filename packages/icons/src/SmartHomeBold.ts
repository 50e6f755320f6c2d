/*
 * Builds SmartHomeBold from SmartHome's HouseLine glyph; only the weight argument differs.
 */
import { HouseLineIcon } from 'phosphor-react-native/src/icons/HouseLine'
import { createIcon } from './createIcon'

export const SmartHomeBold = createIcon(HouseLineIcon, 'bold')
