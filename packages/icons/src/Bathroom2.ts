import { ShowerIcon } from 'phosphor-react-native/src/icons/Shower'
import { createIcon } from './createIcon'

export const Bathroom2 = createIcon(ShowerIcon)
