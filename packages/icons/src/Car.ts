import { CarIcon } from 'phosphor-react-native/src/icons/Car'
import { createIcon } from './createIcon'

export const Car = createIcon(CarIcon)
