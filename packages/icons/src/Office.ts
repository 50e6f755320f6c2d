/*
 * Builds Office from Phosphor's OfficeChair, so it shows furniture, not a building.
 */
import { OfficeChairIcon } from 'phosphor-react-native/src/icons/OfficeChair'
import { createIcon } from './createIcon'

export const Office = createIcon(OfficeChairIcon)
