import { BatteryMediumIcon } from 'phosphor-react-native/src/icons/BatteryMedium'
import { createIcon } from './createIcon'

export const Battery50 = createIcon(BatteryMediumIcon)
