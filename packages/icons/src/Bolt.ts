import { LightningIcon } from 'phosphor-react-native/src/icons/Lightning'
import { createIcon } from './createIcon'

export const Bolt = createIcon(LightningIcon)
