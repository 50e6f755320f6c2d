import { BuildingIcon } from 'phosphor-react-native/src/icons/Building'
import { createIcon } from './createIcon'

export const Building = createIcon(BuildingIcon)
