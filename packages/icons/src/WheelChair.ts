/*
 * Wraps Phosphor's Wheelchair icon; the export differs by its capital C.
 */
import { WheelchairIcon } from 'phosphor-react-native/src/icons/Wheelchair'
import { createIcon } from './createIcon'

export const WheelChair = createIcon(WheelchairIcon)
