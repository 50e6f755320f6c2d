import { CaretUpDownIcon } from 'phosphor-react-native/src/icons/CaretUpDown'
import { createIcon } from './createIcon'

export const CaretUpDownBold = createIcon(CaretUpDownIcon, 'bold')
