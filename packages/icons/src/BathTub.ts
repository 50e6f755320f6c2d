import { BathtubIcon } from 'phosphor-react-native/src/icons/Bathtub'
import { createIcon } from './createIcon'

export const BathTub = createIcon(BathtubIcon)
