import { LightbulbFilamentIcon } from 'phosphor-react-native/src/icons/LightbulbFilament'
import { createIcon } from './createIcon'

export const BulbOn = createIcon(LightbulbFilamentIcon)
