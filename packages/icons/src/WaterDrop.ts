/*
 * Builds WaterDrop from Phosphor's Drop icon, with no weight passed.
 */
import { DropIcon } from 'phosphor-react-native/src/icons/Drop'
import { createIcon } from './createIcon'

export const WaterDrop = createIcon(DropIcon)
