import { SuitcaseRollingIcon } from 'phosphor-react-native/src/icons/SuitcaseRolling'
import { createIcon } from './createIcon'

export const AwayMode = createIcon(SuitcaseRollingIcon)
