import { BasketballIcon } from 'phosphor-react-native/src/icons/Basketball'
import { createIcon } from './createIcon'

export const Basketball = createIcon(BasketballIcon)
