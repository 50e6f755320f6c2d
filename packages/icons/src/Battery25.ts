import { BatteryLowIcon } from 'phosphor-react-native/src/icons/BatteryLow'
import { createIcon } from './createIcon'

export const Battery25 = createIcon(BatteryLowIcon)
