import { Form, FormSubmit } from '@habitra/forms'
import { Close } from '@habitra/icons'
import { Button, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { object, string } from 'yup'
import { PreventFormBackDialog } from '../../components/Dialogs'
import { FeedbackSubmittedIllustration } from '../../components/FeedbackSubmittedIllustration'
import { FormCounterTextareaField } from '../../components/FormFields'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import type { StackNavigation, SupportRoutes } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { SafeSpace } from '../../components/SafeSpace'
import { Articles, useHelpCenter } from '../../components/SupportChat'
import { Thanks } from '../../components/Thanks'
import { customFont } from '../../hooks/branding'
import { useToldMutation } from '../../hooks/useToldMutation'
import { logEvent } from '../../utils/analytics'
import { isUnanswered } from '../../utils/http'
import { settings } from '../../utils/settings'
import { a11y, common } from '../../utils/strings'
import { useLinking } from '../../utils/support'
import { useUnitInfo } from '../../utils/units'
import { supportApi, type FeedbackMessage } from '../DeviceTroubleshoot'
import { StarRating } from './components/StarRating'
import { feedbackRatingEvent } from './events'
import { localeStrings } from './feedbackStrings'

/** What the resident thinks of the app. */
export function Feedback() {
  const [isSubmitted, setSubmitted] = useState(false)
  return isSubmitted ? <PostSubmission /> : <FeedbackForm onSubmitted={() => setSubmitted(true)} />
}

const MAX_LENGTH = 500

const createSchema = () =>
  object({
    feedback: string()
      .label(common.localeStrings.feedback)
      .required()
      .max(MAX_LENGTH)
      .matches(/^(?![\r\n])[^]*\S/, localeStrings.feedback_required),
  })

function FeedbackForm({ onSubmitted }: { onSubmitted: () => void }) {
  const { colors, colorByMode, spacing } = useTheme()
  const { data: { unitId } = {} } = useUnitInfo()
  const { mutateAsync: sendFeedback } = useFeedbackMutation()
  const { unavailableOffline } = useOfflineBannerContext()
  const [starRating, setStarRating] = useState<number | null>(null)

  const submit = async ({ feedback }: { feedback: string }) => {
    try {
      await sendFeedback({ unitId, message: { message: feedback, star_rating: starRating } })
    } catch {
      return // The mutation has told the resident, whose text is still there.
    }
    onSubmitted()
    if (starRating) logEvent(feedbackRatingEvent(starRating), { starRating })
  }
  const { enter_feedback_prompt, how_satisfied_with_app_prompt, submit_feedback, submitting_label } = localeStrings
  return (
    <KeyboardScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ padding: spacing.md, paddingBottom: 0 }}
    >
      <Form
        initialValues={{ feedback: '' }}
        validationSchema={createSchema()}
        onSubmit={(values: { feedback: string }) => unavailableOffline(() => submit(values))}
      >
        <View style={{ gap: spacing.md }}>
          <Typography>{enter_feedback_prompt}</Typography>
          <OtherWays />
          <FormCounterTextareaField
            name="feedback"
            label={common.localeStrings.feedback}
            required
            maxLength={MAX_LENGTH}
            textInputProps={{ style: { minHeight: 144, backgroundColor: colorByMode('white', 'gray900') } }}
          />
          <Typography>{how_satisfied_with_app_prompt}</Typography>
          <StarRating label={how_satisfied_with_app_prompt} starRating={starRating} setStarRating={setStarRating} />
          <FormSubmit label={submit_feedback} submittingLabel={submitting_label} style={{ marginTop: spacing.xl }} />
        </View>
        <PreventFormBackDialog message={localeStrings.prevent_back} />
      </Form>
      <SafeSpace.Bottom extraHeight={spacing.md} />
    </KeyboardScrollView>
  )
}

const useFeedbackMutation = () =>
  useToldMutation({
    subject: 'feedback',
    name: 'feedback',
    mutationFn: ({ unitId, message }: { unitId?: number; message: FeedbackMessage }) =>
      supportApi.sendFeedback(unitId, message),
    failed: (error) =>
      isUnanswered(error)
        ? { text: localeStrings.may_have_arrived, dismissBelow: true }
        : common.localeStrings.error_submitting_feedback,
  })

/** For those who need an answer. */
function OtherWays() {
  const { navigate } = useNavigation<StackNavigation<SupportRoutes>>()
  const { showArticle } = useHelpCenter()
  const { if_need_help_text, help_center, reach_out_to, customer_support_text } = localeStrings
  return (
    <Typography>
      {`${if_need_help_text} `}
      <InlineLink onPress={() => showArticle(Articles.allArticles)}>{help_center}</InlineLink>
      {` ${reach_out_to} `}
      <InlineLink onPress={() => navigate('ContactUs', { navFromTroubleshooting: false })}>
        {customer_support_text}
      </InlineLink>
      .
    </Typography>
  )
}

const InlineLink = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Typography role="link" color="primary" focusable style={{ textDecorationLine: 'underline' }} onPress={onPress}>
    {children}
  </Typography>
)

function PostSubmission() {
  const { openURL } = useLinking()
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.go_back_a11y_label })
  return (
    <Thanks
      picture={<FeedbackSubmittedIllustration />}
      title={localeStrings.thank_you_submitting}
      titleStyle={{ fontFamily: customFont('Rubik', '600') }}
      text={localeStrings.come_back_anytime_prompt}
      advice={localeStrings.more_in_depth_prompt}
    >
      <Button onPress={() => openURL(settings.residentFeedbackUrl)}>{common.localeStrings.learn_more}</Button>
    </Thanks>
  )
}
