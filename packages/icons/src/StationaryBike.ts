/*
 * Builds StationaryBike from PersonSimpleBike, so it shows a rider on a bicycle.
 */
import { PersonSimpleBikeIcon } from 'phosphor-react-native/src/icons/PersonSimpleBike'
import { createIcon } from './createIcon'

export const StationaryBike = createIcon(PersonSimpleBikeIcon)
