import { BedIcon } from 'phosphor-react-native/src/icons/Bed'
import { createIcon } from './createIcon'

export const Bed = createIcon(BedIcon)
