import { ToteIcon } from 'phosphor-react-native/src/icons/Tote'
import { createIcon } from './createIcon'

export const Bag = createIcon(ToteIcon)
