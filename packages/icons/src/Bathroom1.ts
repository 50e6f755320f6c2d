import { ToiletIcon } from 'phosphor-react-native/src/icons/Toilet'
import { createIcon } from './createIcon'

export const Bathroom1 = createIcon(ToiletIcon)
