import { Typography, useTheme, VStack } from '@habitra/native-ui'
import { useOpenPrivacyPolicyUrl } from '../../utils/support'
import { localeStrings } from './strings'

/** What becomes of the contacts that the resident lets the app see. */
export function ContactsInfoPanel() {
  const { spacing } = useTheme()
  const openPrivacyPolicy = useOpenPrivacyPolicyUrl()
  const { contacts_explanation, learn_more_about_our, data_privacy_policy } = localeStrings
  return (
    <VStack spacing={spacing.md}>
      <Typography>{contacts_explanation}</Typography>
      <Typography>
        {learn_more_about_our}
        <Typography
          role="link"
          weight="semibold"
          color="primary"
          onPress={() => openPrivacyPolicy()}
          style={{ textDecorationLine: 'underline' }}
        >
          {data_privacy_policy}
        </Typography>
      </Typography>
    </VStack>
  )
}
