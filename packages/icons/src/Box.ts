import { PackageIcon } from 'phosphor-react-native/src/icons/Package'
import { createIcon } from './createIcon'

export const Box = createIcon(PackageIcon)
