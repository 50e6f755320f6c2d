import { BatteryHighIcon } from 'phosphor-react-native/src/icons/BatteryHigh'
import { createIcon } from './createIcon'

export const Battery75 = createIcon(BatteryHighIcon)
