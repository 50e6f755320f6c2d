import { Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useOpenSupportEmail, useSupportEmail } from '../../utils/support'
import { localeStrings } from './strings'

/** Tells a person whose community isn't live yet what comes next. */
export function AccountComingSoon() {
  const { spacing } = useTheme()
  const email = useSupportEmail()
  const openSupportEmail = useOpenSupportEmail()

  return (
    <View style={{ alignItems: 'center', gap: spacing.md, paddingHorizontal: spacing.md }}>
      <Typography variation="semibold.title.two" aria-level={1}>
        {localeStrings.account_coming_soon_title}
      </Typography>
      <Typography style={{ textAlign: 'center' }}>
        {localeStrings.account_coming_soon_text_a}
        <Typography
          role="link"
          weight="semibold"
          style={{ textDecorationLine: 'underline' }}
          onPress={openSupportEmail}
        >
          {email}
        </Typography>
        {localeStrings.account_coming_soon_text_b}
      </Typography>
    </View>
  )
}
