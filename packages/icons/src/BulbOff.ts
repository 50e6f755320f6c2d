import { LightbulbIcon } from 'phosphor-react-native/src/icons/Lightbulb'
import { createIcon } from './createIcon'

export const BulbOff = createIcon(LightbulbIcon)
