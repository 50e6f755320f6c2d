import { CameraIcon } from 'phosphor-react-native/src/icons/Camera'
import { createIcon } from './createIcon'

export const Camera = createIcon(CameraIcon)
