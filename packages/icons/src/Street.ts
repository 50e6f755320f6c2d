/*
 * Builds Street from RoadHorizon, a road running towards the horizon.
 */
import { RoadHorizonIcon } from 'phosphor-react-native/src/icons/RoadHorizon'
import { createIcon } from './createIcon'

export const Street = createIcon(RoadHorizonIcon)
