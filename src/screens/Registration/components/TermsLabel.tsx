import { Typography } from '@habitra/native-ui'
import { useMessageBanner } from '../../../utils/banners'
import { settings } from '../../../utils/settings'
import { common } from '../../../utils/strings'
import { useLinking, useOpenPrivacyPolicyUrl } from '../../../utils/support'
import { localeStrings } from '../strings'

/** The whole sentence, for screen readers that can't read it from the label. */
export function getTermsText() {
  const { checking_box, terms_of_service, acknowledge_you_read } = localeStrings
  return [checking_box, terms_of_service, acknowledge_you_read, common.localeStrings.privacy_policy].join(' ')
}

/** What the resident agrees to. Both documents open beside the app. */
export function TermsLabel() {
  const showMessage = useMessageBanner()
  const openPrivacyPolicy = useOpenPrivacyPolicyUrl()
  const { checking_box, terms_of_service, acknowledge_you_read, no_browser_application } = localeStrings
  const { openURL } = useLinking(undefined, () => {
    showMessage({ color: 'info', text: no_browser_application, dismissBelow: true })
  })
  return (
    <Typography variation="regular.body.small">
      {`${checking_box} `}
      <DocumentLink text={terms_of_service} onPress={() => openURL(settings.termsOfServiceUrl)} />
      {` ${acknowledge_you_read} `}
      <DocumentLink text={common.localeStrings.privacy_policy} onPress={openPrivacyPolicy} />
    </Typography>
  )
}

const DocumentLink = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <Typography
    role="link"
    variation="regular.body.small"
    weight="semibold"
    onPress={() => onPress()}
    style={{ textDecorationLine: 'underline' }}
  >
    {text}
  </Typography>
)
