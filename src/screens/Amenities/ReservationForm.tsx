import { useOneAtATime, useQueryRefresh } from '@habitra/hooks'
import { ChevronLeft } from '@habitra/icons'
import { Button, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useMemo, useRef, useState, type ReactNode, type RefObject } from 'react'
import { RefreshControl, ScrollView, View } from 'react-native'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { useHeaderLeftButton, useHeaderTitle } from '../../components/HeaderOptions'
import { RetryScreen } from '../../components/MessageScreen'
import { returnToAmenities, type ReservationRoutes, type StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { ScreenFoot } from '../../components/ScreenFoot'
import {
  getAmenityAvailabilityQueryKey,
  getReservationQueryKey,
  useAmenityAvailabilityQuery,
  useAmenityQuery,
  useReservationQuery,
} from '../../hooks/amenities'
import { useTimezone } from '../../hooks/useTimezone'
import type { Amenity, AmenityAvailability, AmenityReservation, ReservationDraft } from '../../utils/amenities'
import { useErrorBanner, useFormErrorBanner, useSuccessBanner } from '../../utils/banners'
import { statusOf } from '../../utils/http'
import { returnTo } from '../../utils/returnTo'
import { a11y, common } from '../../utils/strings'
import { describeOutcome } from '../../utils/sureWrites'
import { useUnitId } from '../../utils/units'
import { AmenityPicture } from './AmenityPicture'
import { ReservationError, useUpdateReservationMutation } from './mutations'
import { ReservationFields } from './ReservationFields'
import { getInitialValues } from './reservationOptions'
import { localeStrings } from './strings'
import { useGoBack } from './useGoBack'
import { useLeaveOnFailure } from './useLeaveOnFailure'
import { useReservationOptions } from './useReservationOptions'

type Routes = Pick<ReservationRoutes, 'ReservationCreate' | 'ReservationUpdate'>

/** Chooses the time of a new reservation, or another one for a reservation that there is. */
export function ReservationForm() {
  const { params } = useRoute<RouteProp<Routes>>()
  const { amenityId } = params
  const reservationId = 'reservationId' in params ? params.reservationId : undefined
  const isUpdate = reservationId !== undefined
  const unitId = useUnitId()

  const amenity = useAmenityQuery({ unitId, amenityId })
  const availability = useAmenityAvailabilityQuery({
    unitId,
    amenityId: amenity.data?.id,
    excludeReservationId: reservationId,
  })
  const reservation = useReservationQuery({ unitId, reservationId })
  const refresh = useFreshTimes({ amenityId, reservationId })
  const timezone = useTimezone(amenity.data && availability.data && [availability.data.timezone, amenity.data.timezone])
  // The choice compares them: others would be offered anew.
  const times = useMemo(
    () => (availability.data && timezone ? { ...availability.data, timezone } : undefined),
    [availability.data, timezone],
  )

  // As it was when the resident began to choose: somebody else may move it meanwhile.
  const [shown, setShown] = useState(reservation.data)
  if (!shown && reservation.data) setShown(reservation.data)
  const { showError } = useFormErrorBanner('reservation-changed')
  const showLatest = () => {
    showError(localeStrings.reservationChanged)
    setShown(undefined)
  }
  useHeaderTitle(amenity.data?.name ?? '')
  const goBack = useGoBack()
  useHeaderLeftButton({ icon: ChevronLeft, 'aria-label': a11y.localeStrings.go_back_a11y_label, onPress: goBack })
  const reads = [amenity, availability, reservation]
  useLeaveOnFailure(reads, goBack)
  // Cancelled elsewhere, it can't be moved any more.
  const isGone = statusOf(reservation.error) === 404 && reservation.data !== undefined
  useLeaveOnFailure([{ isError: isGone, data: undefined }], goBack, localeStrings.reservationGone)
  // The form comes by itself once there is a network again.
  if (reads.some(({ data, isPaused }) => isPaused && !data))
    return <RetryScreen onRetry={() => void refresh.onRefresh()} />

  const refreshControl = <RefreshControl {...refresh} />
  if (timezone === null)
    return (
      <Page amenity={amenity.data} refreshControl={refreshControl}>
        <Typography role="status">{localeStrings.noTimezone}</Typography>
      </Page>
    )
  if (!amenity.data || !times || (isUpdate && !(reservation.data && shown)))
    return (
      <Page amenity={amenity.data} refreshControl={refreshControl}>
        {[0, 1, 2].map((line) => (
          <Skeleton key={line} width="100%" textVariation="regular.body.medium" />
        ))}
      </Page>
    )
  return (
    <Choice
      // Another time than the one on show begins the choice anew.
      key={shown && `${shown.start_date_time} ${shown.end_date_time}`}
      amenity={amenity.data}
      availability={times}
      reservation={shown}
      latest={reservation.data}
      isGone={isGone}
      onChangedElsewhere={showLatest}
      refreshControl={refreshControl}
    />
  )
}

/** Others book, too: reads what is free each time the form comes to the front, and when it is pulled down. */
function useFreshTimes({ amenityId, reservationId }: Partial<Routes['ReservationUpdate']>) {
  const client = useQueryClient()
  const unitId = useUnitId()
  const queryKeys = [
    getAmenityAvailabilityQueryKey({ unitId, amenityId }),
    getReservationQueryKey({ unitId, reservationId }),
  ]
  const refetch = () =>
    Promise.all(queryKeys.map((queryKey) => client.refetchQueries({ queryKey }, { cancelRefetch: false })))
  return useQueryRefresh({ refetch })
}

interface PageProps {
  amenity: Amenity | undefined
  refreshControl: NonNullable<React.ComponentProps<typeof ScrollView>['refreshControl']>
  children: ReactNode
  foot?: ReactNode
}

function Page({ amenity, refreshControl, children, foot }: PageProps) {
  const { colors, spacing } = useTheme()
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ScrollView refreshControl={refreshControl} contentContainerStyle={{ gap: spacing.md, padding: spacing.md }}>
        <AmenityPicture amenity={amenity} />
        {children}
      </ScrollView>
      {foot}
    </View>
  )
}

interface ChoiceProps extends Pick<PageProps, 'refreshControl'> {
  amenity: Amenity
  availability: AmenityAvailability
  /** The one that is to be moved, as the choice began with it. */
  reservation?: AmenityReservation
  /** As the platform has it. */
  latest?: AmenityReservation
  /** What has been chosen is lost, whatever the resident answers. */
  isGone: boolean
  onChangedElsewhere: () => void
}

function Choice({
  amenity,
  availability,
  reservation,
  latest,
  isGone,
  onChangedElsewhere,
  refreshControl,
}: ChoiceProps) {
  const { navigate } = useNavigation<StackNavigation<ReservationRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const options = useReservationOptions(
    amenity.id,
    availability,
    reservation && getInitialValues(reservation, availability.timezone),
  )
  const selection = options.selectedReservation
  const guard = useRef<PreventBackHandle>(null)
  const { save, isSaving, isSaved } = useSave({ reservation, latest, onChangedElsewhere, guard })

  const isFocused = useIsFocused()
  const hasMoved = latest !== undefined && reservation !== undefined && !isSameTime(latest, reservation)
  const isMovedElsewhere = hasMoved && isFocused && !isSaving && !isSaved
  const tell = useEffectEvent(onChangedElsewhere)
  useEffect(() => {
    if (isMovedElsewhere) tell()
  }, [isMovedElsewhere])
  const isChanged = reservation ? !selection || !isSameTime(selection, reservation) : options.selectedDuration !== null

  const goOn = () => {
    if (!selection) return
    if (reservation) void unavailableOffline(() => save(selection))
    else navigate('ReservationReview', { reservation: selection })
  }
  const { discard, cancel } = common.localeStrings
  return (
    <Page
      amenity={amenity}
      refreshControl={refreshControl}
      foot={
        <ScreenFoot>
          <Button disabled={!selection || isSaving || !isChanged} isLoading={isSaving} onPress={goOn}>
            {reservation ? localeStrings.saveReservation : localeStrings.continue}
          </Button>
        </ScreenFoot>
      }
    >
      <ReservationFields options={options} />
      <PreventBackDialog
        ref={guard}
        hasUnsavedChanges={isChanged && !isGone}
        confirmText={discard}
        cancelText={cancel}
      />
    </Page>
  )
}

/** The platform may write the same moment in another way. */
const isSameTime = (one: ReservationDraft, other: ReservationDraft) =>
  (['start_date_time', 'end_date_time'] as const).every((time) => Date.parse(one[time]) === Date.parse(other[time]))

interface SaveOptions extends Pick<ChoiceProps, 'reservation' | 'latest' | 'onChangedElsewhere'> {
  guard: RefObject<PreventBackHandle | null>
}

function useSave({ reservation, latest, onChangedElsewhere, guard }: SaveOptions) {
  const { dispatch } = useNavigation()
  const { showError, withdrawError } = useErrorBanner('reservation')
  const showSuccess = useSuccessBanner()
  const {
    mutateAsync: update,
    isPending,
    isSuccess,
  } = useUpdateReservationMutation({
    unitId: useUnitId(),
    amenityId: reservation?.amenity_id,
    reservationId: reservation?.id,
  })
  const save = useOneAtATime(true, async ({ start_date_time, end_date_time }: ReservationDraft) => {
    if (!reservation) return
    withdrawError()
    // A change that the resident hasn't seen must not be overwritten; one that shows nowhere needs no word.
    const { rev } = latest && isSameTime(latest, reservation) ? latest : reservation
    try {
      await update({ rev, start_date_time, end_date_time })
    } catch (error) {
      const code = error instanceof ReservationError ? error.code : undefined
      if (code === 'reservationChanged') return onChangedElsewhere()
      if (code === 'reservationGone') showError(localeStrings.reservationGone)
      else
        showError(
          code ? localeStrings.reservationFailed : describeOutcome(error, common.localeStrings.error_submitting_form),
        )
      // What the form needs can't be read any more.
      if (code === 'listReservationsError')
        guard.current?.leave(() =>
          dispatch(returnTo('TabNavigator', { screen: 'CommunityNavigator', params: { screen: 'Community' } })),
        )
      else if (code && code !== 'clientError') guard.current?.leave(() => dispatch(returnToAmenities()))
      return
    }
    showSuccess(localeStrings.reservationUpdated)
    guard.current?.leave()
  })
  return { save, isSaving: isPending, isSaved: isSuccess }
}
