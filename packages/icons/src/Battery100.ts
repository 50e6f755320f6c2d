import { BatteryFullIcon } from 'phosphor-react-native/src/icons/BatteryFull'
import { createIcon } from './createIcon'

export const Battery100 = createIcon(BatteryFullIcon)
