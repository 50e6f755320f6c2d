/*
 * Builds DeliveryTime from Phosphor's Truck glyph, so it shows a vehicle.
 */
import { TruckIcon } from 'phosphor-react-native/src/icons/Truck'
import { createIcon } from './createIcon'

export const DeliveryTime = createIcon(TruckIcon)
