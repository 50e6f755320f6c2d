import { Close, Cog } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import {
  HeaderButton,
  useHeaderLeftButton,
  useHeaderRightButton,
  type HeaderButtonProps,
} from '../../../components/HeaderOptions'
import { a11y } from '../../../utils/strings'

interface SecurityHeaderProps {
  canClose: boolean
  hasSettings: boolean
}

/** On iPhones the buttons stand in the screen's own header, elsewhere in a row on the page. */
export function SecurityHeader({ canClose, hasSettings }: SecurityHeaderProps) {
  const { colors, spacing } = useTheme()
  const { goBack, navigate } = useNavigation()
  const { go_back_a11y_label, security_settings_a11y_label } = a11y.localeStrings
  const hasOwnHeader = getPhoneSystem() === 'ios'
  const look = { tintColor: colors.white, hitSlop: 12 }
  const close: HeaderButtonProps | null = canClose
    ? { ...look, icon: Close, 'aria-label': go_back_a11y_label, onPress: goBack }
    : null
  const settings: HeaderButtonProps | null = hasSettings
    ? {
        ...look,
        hitSlop: hasOwnHeader ? 12 : 32,
        icon: Cog,
        'aria-label': security_settings_a11y_label,
        onPress: () => navigate('SecuritySettings'),
      }
    : null
  useHeaderLeftButton(hasOwnHeader ? close : null)
  useHeaderRightButton(hasOwnHeader ? settings : null)
  if (hasOwnHeader) return null
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', minHeight: 24, padding: spacing.md }}>
      {close ? <HeaderButton {...close} /> : <View />}
      {settings && <HeaderButton {...settings} />}
    </View>
  )
}
