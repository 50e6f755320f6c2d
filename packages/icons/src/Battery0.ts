import { BatteryEmptyIcon } from 'phosphor-react-native/src/icons/BatteryEmpty'
import { createIcon } from './createIcon'

export const Battery0 = createIcon(BatteryEmptyIcon)
