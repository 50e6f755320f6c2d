import { Button } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { FeedbackSubmittedIllustration } from '../../components/FeedbackSubmittedIllustration'
import { Thanks } from '../../components/Thanks'
import { localeStrings } from './strings'

/** Nothing lies below it in its stack: going back leads out of the report. */
export function ReportDeviceIssueSubmitted() {
  const { navigate } = useNavigation()
  const getSupport = () => navigate('SupportModal', { screen: 'ContactUs', params: { navFromTroubleshooting: true } })
  return (
    <Thanks
      picture={<FeedbackSubmittedIllustration />}
      title={localeStrings.title}
      text={localeStrings.content_1}
      advice={localeStrings.content_2}
    >
      <Button onPress={getSupport}>{localeStrings.button_get_support}</Button>
    </Thanks>
  )
}
