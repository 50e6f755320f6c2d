/*
 * Lays out the privacy page of the tour: three illustrated features, then a centred sentence that
 * leads into the policy's address as a pressable link. The address shown and the action that opens
 * it come from two separate hooks, so changing the visible text does not by itself change what a
 * press does.
 */
import { touchReach, Typography } from '@habitra/native-ui'
import { useOpenPrivacyPolicyUrl, usePrivacyPolicyUrl } from '../../../utils/support'
import { AppTourDetail, AppTourFeature, CentredText } from './AppTourDetail'
import { CommitmentIllustration, DataSecurityIllustration, PersonalInformationIllustration } from './pictures'
import { localeStrings } from './strings'
import { useTourDetail } from './useTourDetail'

export function Privacy() {
  useTourDetail('Privacy')
  // Used only as the visible link text below; it is not passed to the opener.
  const address = usePrivacyPolicyUrl()
  // The link calls this through an arrow function without arguments, so the press event that
  // onPress supplies never reaches it.
  const openPrivacyPolicy = useOpenPrivacyPolicyUrl()
  const texts = localeStrings
  return (
    <AppTourDetail introText={texts.app_tour_privacy_intro}>
      <AppTourFeature title={texts.app_tour_security_title_1} paragraphs={[texts.app_tour_security_text_1]}>
        <CommitmentIllustration />
      </AppTourFeature>
      <AppTourFeature
        title={texts.app_tour_security_title_2}
        paragraphs={[texts.app_tour_security_text_2, texts.app_tour_security_text_2b]}
      >
        <DataSecurityIllustration />
      </AppTourFeature>
      <AppTourFeature
        title={texts.app_tour_security_title_3}
        paragraphs={[texts.app_tour_security_text_3, texts.app_tour_security_text_3b]}
      >
        <PersonalInformationIllustration />
      </AppTourFeature>
      <CentredText>{texts.view_privacy_policy}</CentredText>
      <Typography
        role="link"
        variation="semibold.body.medium"
        color="primary"
        onPress={() => openPrivacyPolicy()}
        style={[touchReach(8, 0), { textAlign: 'center', textDecorationLine: 'underline' }]}
      >
        {address}
      </Typography>
    </AppTourDetail>
  )
}
