import { useOneAtATime, useQueryRefresh } from '@habitra/hooks'
import { ChevronLeft } from '@habitra/icons'
import { Button, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useMemo, useRef, useState, type ReactNode, type RefObject } from 'react'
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
import type { Amenity, AmenityReservation, ReservationDraft } from '../../utils/amenities'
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
import { getReservationState, isSameTime, type Subject } from './reservationState'
import { localeStrings } from './strings'
import { useGoBack } from './useGoBack'
import { isUnreadable, useLeaveIf } from './useLeaveIf'
import { useOnceInFront } from './useOnceInFront'
import { useReservationOptions } from './useReservationOptions'

type Routes = Pick<ReservationRoutes, 'ReservationCreate' | 'ReservationUpdate'>

/** Chooses the time of a new reservation, or another time for an existing reservation. */
export function ReservationForm() {
  const { params } = useRoute<RouteProp<Routes>>()
  const { amenityId } = params
  const reservationId = 'reservationId' in params ? params.reservationId : undefined
  const unitId = useUnitId()

  const amenity = useAmenityQuery({ unitId, amenityId })
  const availability = useAmenityAvailabilityQuery({
    unitId,
    amenityId: amenity.data?.id,
    excludeReservationId: reservationId,
  })
  const latest = useReservationQuery({ unitId, reservationId })
  const refresh = useFreshTimes({ amenityId, reservationId })
  const timezone = useTimezone(amenity.data && availability.data && [availability.data.timezone, amenity.data.timezone])
  // `useReservationOptions` compares the record: a new object would have all times offered anew.
  const times = useMemo(
    () => (availability.data && timezone ? { ...availability.data, timezone } : undefined),
    [availability.data, timezone],
  )

  // As the reservation was when the resident began to choose: somebody else may move it meanwhile.
  const [reservation, setReservation] = useState(latest.data)
  if (!reservation && latest.data) setReservation(latest.data)
  const { showError } = useFormErrorBanner('reservation-changed')
  const showLatest = () => {
    showError(localeStrings.reservationChanged)
    setReservation(undefined)
  }
  const guard = useRef<PreventBackHandle>(null)
  const { save, isSaving, isSaved } = useSave({ reservation, latest: latest.data, onMoved: showLatest, guard })

  const state = getReservationState({
    isUpdate: reservationId !== undefined,
    amenity: amenity.data,
    availability: times,
    timezone,
    reservation,
    latest: latest.data,
    isCancelled: latest.data !== undefined && statusOf(latest.error) === 404,
    isOwnChange: isSaving || isSaved,
  })
  const isGone = state.step === 'gone'
  useOnceInFront(state.step === 'moved', showLatest)

  useHeaderTitle(amenity.data?.name ?? '')
  const goBack = useGoBack()
  useHeaderLeftButton({ icon: ChevronLeft, 'aria-label': a11y.localeStrings.go_back_a11y_label, onPress: goBack })
  const reads = [amenity, availability, latest]
  useLeaveIf(isGone || reads.some(isUnreadable), goBack, isGone ? localeStrings.reservationGone : undefined)
  // The form comes by itself once there is a network again.
  if (reads.some(({ data, isPaused }) => isPaused && !data))
    return <RetryScreen onRetry={() => void refresh.onRefresh()} />

  const refreshControl = <RefreshControl {...refresh} />
  if (!state.subject)
    return (
      <Page amenity={amenity.data} refreshControl={refreshControl}>
        {state.step === 'noTimezone' ? (
          <Typography role="status">{localeStrings.noTimezone}</Typography>
        ) : (
          [0, 1, 2].map((line) => <Skeleton key={line} width="100%" textVariation="regular.body.medium" />)
        )}
      </Page>
    )
  return (
    <Choice
      // A reservation that somebody else has moved is chosen for anew.
      key={reservation && `${reservation.start_date_time} ${reservation.end_date_time}`}
      {...state.subject}
      isGone={isGone}
      isSaving={isSaving}
      onSave={save}
      guard={guard}
      refreshControl={refreshControl}
    />
  )
}

/** Other residents book, too: reads what is free each time the form comes to the front, and when the page is pulled down. */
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

interface ChoiceProps extends Subject, Pick<PageProps, 'refreshControl'> {
  /** What has been chosen is lost, whatever the resident answers. */
  isGone: boolean
  isSaving: boolean
  onSave: (selection: ReservationDraft) => Promise<void> | undefined
  guard: RefObject<PreventBackHandle | null>
}

function Choice({ amenity, availability, reservation, isGone, isSaving, onSave, guard, refreshControl }: ChoiceProps) {
  const { navigate } = useNavigation<StackNavigation<ReservationRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const options = useReservationOptions(
    amenity.id,
    availability,
    reservation && getInitialValues(reservation, availability.timezone),
  )
  const selection = options.selectedReservation
  const isChanged = reservation ? !selection || !isSameTime(selection, reservation) : options.selectedDuration !== null

  const goOn = () => {
    if (!selection) return
    if (reservation) void unavailableOffline(() => onSave(selection))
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

interface SaveOptions {
  reservation: AmenityReservation | undefined
  latest: AmenityReservation | undefined
  /** Somebody else has moved the reservation. */
  onMoved: () => void
  guard: RefObject<PreventBackHandle | null>
}

function useSave({ reservation, latest, onMoved, guard }: SaveOptions) {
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
    // Another time that the resident hasn't seen must not be overwritten. Other changes show nowhere and need no word.
    const { rev } = latest && isSameTime(latest, reservation) ? latest : reservation
    try {
      await update({ rev, start_date_time, end_date_time })
    } catch (error) {
      const code = error instanceof ReservationError ? error.code : undefined
      if (code === 'reservationChanged') return onMoved()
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
