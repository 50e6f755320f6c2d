/*
 * Builds HighRiseBuilding from Phosphor's Buildings, which shows more than one building.
 */
import { BuildingsIcon } from 'phosphor-react-native/src/icons/Buildings'
import { createIcon } from './createIcon'

export const HighRiseBuilding = createIcon(BuildingsIcon)
