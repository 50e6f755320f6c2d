import { ArrowUpIcon } from 'phosphor-react-native/src/icons/ArrowUp'
import { createIcon } from './createIcon'

export const ArrowUp = createIcon(ArrowUpIcon)
