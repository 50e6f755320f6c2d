/*
 * Builds Pool from SwimmingPool, so it means swimming and not billiards.
 */
import { SwimmingPoolIcon } from 'phosphor-react-native/src/icons/SwimmingPool'
import { createIcon } from './createIcon'

export const Pool = createIcon(SwimmingPoolIcon)
