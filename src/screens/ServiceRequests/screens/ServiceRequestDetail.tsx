import { useQueryRefresh } from '@habitra/hooks'
import { Button, RecordBoundary, useTheme } from '@habitra/native-ui'
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { RefreshControl, View } from 'react-native'
import { useCloseToCommunity, useHeaderTitle } from '../../../components/HeaderOptions'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { RecordGone, RetryScreen } from '../../../components/MessageScreen'
import type { RouteParams } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useSafeContent } from '../../../components/SafeSpace'
import { ScreenFoot } from '../../../components/ScreenFoot'
import { UnsentText } from '../../../components/UnsentText'
import { logEvent } from '../../../utils/analytics'
import { statusOf } from '../../../utils/http'
import { useUnitId, useUnitInfo } from '../../../utils/units'
import {
  listServiceRequestsQueryKey,
  useGetServiceRequestQuery,
  useListServiceRequestCommentsQuery,
  useMarkServiceRequestRead,
  useReopenServiceRequestMutation,
} from '../queries'
import type { ServiceRequestRecord } from '../records'
import { isUnderWay } from '../status'
import { reopenedEvent } from './events'
import { Details } from './Details'
import { ServiceRequestComments } from './ServiceRequestComments'
import { localeStrings } from './strings'
import { Summary } from './Summary'
import { useShowRequests } from './useShowRequests'

/** How a request stands, and what the resident can do about it. */
export function ServiceRequestDetail() {
  const { colors, spacing } = useTheme()
  const { id, shouldNavigateToRate = false } = useRoute<RouteProp<RouteParams, 'ServiceRequest'>>().params
  const ids = { unitId: useUnitId(), serviceRequestId: id }
  const { data: request, error, isPaused, isFetching, refetch } = useGetServiceRequestQuery(ids)
  const comments = useListServiceRequestCommentsQuery(ids)
  const [unsent, setUnsent] = useState('')
  useHeaderTitle(request ? `#${request.friendly_id}` : '', true)
  useCloseToCommunity({ screen: 'ServiceRequests' })

  // The notification that the request is closed leads to the rating only when it has opened this screen. A screen that was
  // already open stays in front, and marks the notification as read.
  const [cameToRate] = useState(shouldNavigateToRate)
  // Until the platform has answered, the cached record may not say yet that the request can be rated.
  const isToBeRated = cameToRate && shouldNavigateToRate && (isFetching ? undefined : (request?.can_rate ?? false))
  useWayToRating(id, isToBeRated)

  const pull = useQueryRefresh({ refetch })
  const refresh = () => {
    void comments.onRefresh()
    void pull.onRefresh()
  }
  const isGone = statusOf(error) === 404
  // For a request that still exists, `ServiceRequestComments` marks the notifications as read.
  useMarkServiceRequestRead(ids.unitId, id, {}, { enabled: isGone })
  const isOpen = request && isUnderWay(request)
  const content = useSafeContent({ paddingBottom: spacing.xxl }, isOpen !== false)
  if (isGone) {
    return (
      <RecordGone listedIn={listServiceRequestsQueryKey({})}>
        <UnsentText text={unsent} />
      </RecordGone>
    )
  }
  if (!request && (error || isPaused)) return <RetryScreen onRetry={() => void refetch()} />
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <KeyboardScrollView
        refreshControl={<RefreshControl refreshing={pull.refreshing || comments.refreshing} onRefresh={refresh} />}
        contentContainerStyle={content}
      >
        <RecordBoundary record={request}>
          <Summary request={request} />
        </RecordBoundary>
        <View style={{ gap: spacing.lg, padding: spacing.md }}>
          <RecordBoundary record={request}>
            <Details request={request} />
          </RecordBoundary>
          <ServiceRequestComments
            serviceRequestId={request?.service_request_id}
            markAsReadOnLoad={isToBeRated === false}
            isOpen={isOpen ?? false}
            onEnd={setUnsent}
          />
        </View>
      </KeyboardScrollView>
      {request && <Footer request={request} />}
    </View>
  )
}

/** Opens the rating once, as soon as `isToBeRated` is known. Later changes of `isToBeRated` don't count. */
function useWayToRating(id: string, isToBeRated: boolean | undefined) {
  const { navigate } = useNavigation()
  const { data: unit } = useUnitInfo()
  // A call that has come meanwhile stays in front.
  const isFocused = useIsFocused()
  const isSettled = useRef(false)
  const settle = useEffectEvent(() => {
    if (isToBeRated === undefined || isSettled.current || !isFocused) return
    isSettled.current = true
    if (isToBeRated) navigate('RateServiceRequest', { id, unit })
  })
  useEffect(() => settle(), [isToBeRated, isFocused])
}

function Footer({ request }: { request: ServiceRequestRecord }) {
  const { service_request_id: id, rev, can_rate, can_reopen } = request
  const { navigate, isFocused } = useNavigation()
  const showRequests = useShowRequests()
  const { data: unit } = useUnitInfo()
  const unitId = unit?.unitId
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync, isPending } = useReopenServiceRequestMutation({ onSuccess: () => logEvent(reopenedEvent) })
  if (!can_rate && !can_reopen) return null

  const reopen = () =>
    mutateAsync({ unitId, serviceRequestId: id, payload: { rev } }).then(
      () => isFocused() && showRequests('open'),
      () => undefined, // The mutation has told the resident.
    )
  return (
    <ScreenFoot>
      {can_rate ? (
        <Button onPress={() => unavailableOffline(() => navigate('RateServiceRequest', { id, unit }))}>
          {localeStrings.rate_experience}
        </Button>
      ) : (
        <Button disabled={isPending} onPress={() => unavailableOffline(reopen)}>
          {localeStrings.reopen_service_request}
        </Button>
      )}
    </ScreenFoot>
  )
}
