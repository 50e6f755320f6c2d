import { AppleLogoIcon } from 'phosphor-react-native/src/icons/AppleLogo'
import { createIcon } from './createIcon'

export const AppleIcon = createIcon(AppleLogoIcon, 'fill')
