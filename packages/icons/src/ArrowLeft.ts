import { ArrowLeftIcon } from 'phosphor-react-native/src/icons/ArrowLeft'
import { createIcon } from './createIcon'

export const ArrowLeft = createIcon(ArrowLeftIcon)
