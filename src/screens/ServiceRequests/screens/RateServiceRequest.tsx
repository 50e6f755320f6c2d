import { Form, useFieldValue, useIsFormSubmitting, useSetFieldValue, useSubmitForm } from '@habitra/forms'
import { ThumbsDown, ThumbsUp } from '@habitra/icons'
import { Banner, Button, Chip, pressBySpace, Result, useRadioKeys, useTheme } from '@habitra/native-ui'
import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState, type Ref } from 'react'
import { View } from 'react-native'
import { number, object, string } from 'yup'
import { PreventFormBackDialog, type PreventBackHandle } from '../../../components/Dialogs'
import { FormCounterTextareaField } from '../../../components/FormFields'
import { useCloseToCommunity, useHeaderTitle } from '../../../components/HeaderOptions'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { RecordGone, RetryScreen } from '../../../components/MessageScreen'
import type { RouteParams } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { ScreenFoot } from '../../../components/ScreenFoot'
import { EndOfForm, UnsentText } from '../../../components/UnsentText'
import { logEvent } from '../../../utils/analytics'
import { statusOf } from '../../../utils/http'
import { common } from '../../../utils/strings'
import { useUnitId } from '../../../utils/units'
import {
  listServiceRequestsQueryKey,
  useGetServiceRequestQuery,
  useMarkServiceRequestRead,
  useRateServiceRequestMutation,
} from '../queries'
import { ratedEvent } from './events'
import { RateRequestIllustration } from './illustrations'
import { localeStrings } from './strings'
import { useShowRequests } from './useShowRequests'

const closedRequests = { screen: 'ServiceRequests', params: { state: 'completed' } } as const

const GREAT = 10
const NOT_GREAT = 0
const MAX_LENGTH = 300

interface Rating {
  rating: typeof GREAT | typeof NOT_GREAT | null
  feedback: string
}

/** Asks how the resident liked what was done about a closed request. */
export function RateServiceRequest() {
  const { colors } = useTheme()
  const { id } = useRoute<RouteProp<RouteParams, 'RateServiceRequest'>>().params
  const ids = { unitId: useUnitId(), serviceRequestId: id }
  const { data: request, isPending: isReading, error, isPaused, refetch } = useGetServiceRequestQuery(ids)
  const { dispatch } = useNavigation()
  const showRequests = useShowRequests()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: rate, isPending, isSuccess } = useRateServiceRequestMutation()
  const guard = useRef<PreventBackHandle>(null)
  useHeaderTitle(localeStrings.rate_your_experience)
  useCloseToCommunity(closedRequests)
  // What somebody wrote about it stays unread.
  useMarkServiceRequestRead(ids.unitId, id, { event_type: closingNews }, { enabled: !isReading })

  const showRequest = () => guard.current?.leave(() => dispatch(StackActions.popTo('ServiceRequest', { id })))
  const isRatedOtherwise = request?.can_rate === false && !isPending && !isSuccess

  const submit = async ({ rating, feedback }: Rating) => {
    if (!request || rating === null) return
    const payload = { rating, feedback: feedback.trim() || '--', rev: request.rev }
    try {
      await rate({ ...ids, payload })
    } catch {
      return // The mutation has told the resident, whose answer is still there.
    }
    logEvent(ratedEvent(rating === GREAT))
    guard.current?.leave(() => showRequests('completed'))
  }
  const [unsent, setUnsent] = useState('')
  if (statusOf(error) === 404) {
    return (
      <RecordGone listedIn={listServiceRequestsQueryKey({})}>
        <UnsentText text={unsent} />
      </RecordGone>
    )
  }
  if (!request && (error || isPaused)) return <RetryScreen onRetry={() => void refetch()} />
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <Form<Rating>
        initialValues={{ rating: null, feedback: '' }}
        validationSchema={createSchema()}
        onSubmit={(values) => unavailableOffline(() => submit(values))}
      >
        <EndOfForm name="feedback" onEnd={setUnsent} />
        <RateForm isReady={Boolean(request)} isRatedOtherwise={isRatedOtherwise} onRated={showRequest} guard={guard} />
      </Form>
    </View>
  )
}

const closingNews = ['service-request-complete', 'service-request-create', 'service-request-reopen'] as const

const createSchema = () =>
  object({
    rating: number().required().oneOf([GREAT, NOT_GREAT]).label(localeStrings.rating),
    feedback: string().max(MAX_LENGTH).label(common.localeStrings.feedback),
  })

interface RateFormProps {
  isReady: boolean
  /** By somebody else, or not to be rated any more. */
  isRatedOtherwise: boolean
  onRated: () => void
  guard: Ref<PreventBackHandle>
}

function RateForm({ isReady, isRatedOtherwise, onRated, guard }: RateFormProps) {
  const { spacing } = useTheme()
  const isAnswered = typeof useFieldValue<Rating['rating']>('rating') === 'number'
  const isSubmitting = useIsFormSubmitting()
  const submit = useSubmitForm()

  // Words that can't be sent any more stay until the resident leaves them.
  const hasWords = Boolean(useFieldValue<string>('feedback'))
  const isDone = isRatedOtherwise && !hasWords
  const goOn = useEffectEvent(onRated)
  useEffect(() => {
    if (isDone) goOn()
  }, [isDone])
  return (
    <>
      <PreventFormBackDialog ref={guard} message={localeStrings.rate_sr_prevent_back} />
      <KeyboardScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <View style={{ flexGrow: 1, gap: spacing.lg, padding: spacing.md }}>
          <Result
            title={localeStrings.your_issue_closed}
            description={localeStrings.please_rate_experience}
            Graphic={RateRequestIllustration}
          />
          <Answers />
          {isRatedOtherwise && hasWords && (
            <Banner color="info" border={false}>
              {localeStrings.rated_already}
            </Banner>
          )}
          {isAnswered && (
            <FormCounterTextareaField name="feedback" label={localeStrings.tell_us_experience} maxLength={MAX_LENGTH} />
          )}
        </View>
        <ScreenFoot>
          <Button disabled={!isReady || !isAnswered || isSubmitting || isRatedOtherwise} onPress={() => submit()}>
            {common.localeStrings.submit}
          </Button>
        </ScreenFoot>
      </KeyboardScrollView>
    </>
  )
}

const answers = [
  { value: GREAT, text: 'great', color: 'success', icon: ThumbsUp },
  { value: NOT_GREAT, text: 'not_great', color: 'error', icon: ThumbsDown },
] as const

function Answers() {
  const { colors, spacing } = useTheme()
  const rating = useFieldValue<Rating['rating']>('rating')
  const setRating = useSetFieldValue('rating')
  const isSubmitting = useIsFormSubmitting()
  const { groupRef, getTabIndex } = useRadioKeys({
    start: Math.max(
      0,
      answers.findIndex(({ value }) => value === rating),
    ),
  })
  return (
    <View
      ref={groupRef}
      role="radiogroup"
      aria-label={localeStrings.rating}
      style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md }}
    >
      {answers.map(({ value, text, color, icon }, index) => {
        const choose = () => setRating(value)
        return (
          <Chip
            key={value}
            role="radio"
            aria-checked={value === rating}
            tabIndex={getTabIndex(index)}
            {...pressBySpace(choose)}
            variation={value === rating ? 'solid' : 'outlined'}
            color={color}
            size="medium"
            corners="badge"
            iconLeft={icon}
            disabled={isSubmitting}
            onPress={choose}
            // The usual green is too light for the text on it.
            style={[{ flexGrow: 1 }, value === rating && { backgroundColor: colors[`${color}Text`] }]}
          >
            {localeStrings[text]}
          </Chip>
        )
      })}
    </View>
  )
}
