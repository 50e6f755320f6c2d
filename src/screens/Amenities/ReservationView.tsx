import { useOneAtATime } from '@habitra/hooks'
import { Calendar, Clock } from '@habitra/icons'
import { Button, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import type { ComponentProps } from 'react'
import { ScrollView, View } from 'react-native'
import { DeskBellIcon } from '../../components/DashboardWidgets'
import { useDialog } from '../../components/DialogQueue'
import { closeScreen } from '../../components/Dialogs'
import { returnToAmenities, type ReservationRoutes, type StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useSafeContent } from '../../components/SafeSpace'
import { ScreenFoot } from '../../components/ScreenFoot'
import { useAmenityQuery } from '../../hooks/amenities'
import { useReservationTimes } from '../../hooks/amenities/useReservationTimes'
import { useFormatDate } from '../../hooks/language'
import { useLiveTime } from '../../hooks/useLiveTime'
import type { Amenity, AmenityReservation, ReservationDraft } from '../../utils/amenities'
import { logEvent } from '../../utils/analytics'
import { useErrorBanner, useMessageBanner, useSuccessBanner } from '../../utils/banners'
import { common } from '../../utils/strings'
import { describeOutcome } from '../../utils/sureWrites'
import { useIsUnitLeft, useUnitId } from '../../utils/units'
import { AccessDetail } from './AccessDetail'
import { AmenityPicture } from './AmenityPicture'
import { CalendarCheckIcon } from './CalendarCheckIcon'
import { amenitiesCancelReservationEvent, amenitiesCreateReservationEvent } from './events'
import { LabelledRow } from './LabelledRow'
import { ReservationError, useCreateReservationMutation, useDeleteReservationMutation } from './mutations'
import { localeStrings } from './strings'
import { useGoBack } from './useGoBack'
import { isUnreadable, useLeaveIf } from './useLeaveIf'
import { useOnceInFront } from './useOnceInFront'

interface ReservationViewProps {
  /** Absent while it is read. */
  reservation: AmenityReservation | ReservationDraft | undefined
  refreshControl?: ComponentProps<typeof ScrollView>['refreshControl']
}

const isSubmitted = (reservation: ReservationViewProps['reservation']): reservation is AmenityReservation =>
  reservation !== undefined && 'id' in reservation

/** A reservation. A draft can be submitted here; a reservation that was submitted can be changed and cancelled. */
export function ReservationView({ reservation, refreshControl }: ReservationViewProps) {
  const { colors, spacing } = useTheme()
  const { format } = useFormatDate()
  const amenity = useAmenityQuery({ unitId: useUnitId(), amenityId: reservation?.amenity_id })
  const submitted = isSubmitted(reservation) ? reservation : undefined
  // When the amenity can't be read, its name is missing, but the reservation's time and code still show.
  const isNameless = isUnreadable(amenity)
  useLeaveIf(isNameless && !submitted, useGoBack({ tab: 'ReservationsList' }))
  const times = useReservationTimes(reservation, submitted?.timezone ?? amenity.data?.timezone)
  const now = useLiveTime()
  const isPast = submitted && Date.parse(submitted.end_date_time) < now
  const isFuture = submitted && Date.parse(submitted.start_date_time) > now
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ScrollView
        tabIndex={0} // Mostly there is nothing else by which the keyboard could scroll.
        refreshControl={refreshControl}
        style={{ outlineOffset: -4 }}
        contentContainerStyle={useSafeContent(
          { gap: spacing.lg, padding: spacing.md },
          submitted !== undefined && !isFuture,
        )}
      >
        {!isNameless && (
          <>
            <AmenityPicture amenity={amenity.data} />
            <LabelledRow icon={DeskBellIcon} title={localeStrings.amenity}>
              {amenity.data?.name}
            </LabelledRow>
          </>
        )}
        <LabelledRow icon={Calendar} title={submitted ? localeStrings.dateReserved : localeStrings.date}>
          {times?.date}
        </LabelledRow>
        <LabelledRow icon={Clock} title={localeStrings.time}>
          {times?.time}
        </LabelledRow>
        {submitted && !isPast && (
          <AccessDetail key={submitted.start_date_time + submitted.end_date_time} reservation={submitted} />
        )}
        {submitted?.created_date_time ? (
          <LabelledRow icon={CalendarCheckIcon} title={localeStrings.dateSubmitted}>
            {format(submitted.created_date_time, 'EEE PP')}
          </LabelledRow>
        ) : null}
        {reservation && !submitted && <Typography>{localeStrings.reminderMessage}</Typography>}
      </ScrollView>
      {reservation && !submitted && <Submit draft={reservation} amenity={amenity.data} />}
      {submitted && isFuture && <Change reservation={submitted} />}
    </View>
  )
}

/** Shows the list once a reservation has been sent or cancelled. */
function useGoOn(isDone: boolean) {
  const navigation = useNavigation()
  const isUnitLeft = useIsUnitLeft()
  useOnceInFront(isDone, () => {
    // The app has switched to another home, whose reservations the list would show.
    if (isUnitLeft) closeScreen(navigation.getParent() ?? navigation)
    else navigation.dispatch(returnToAmenities({ tab: 'ReservationsList' }))
  })
}

function Submit({ draft, amenity }: { draft: ReservationDraft; amenity: Amenity | undefined }) {
  const navigation = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const showMessage = useMessageBanner()
  const { showError, withdrawError } = useErrorBanner('reservation')
  const { mutateAsync, isPending, isSuccess } = useCreateReservationMutation({ unitId: useUnitId() })
  useGoOn(isSuccess)

  const submit = useOneAtATime(!isSuccess, async () => {
    withdrawError()
    try {
      await mutateAsync(draft)
    } catch (error) {
      const code = error instanceof ReservationError ? error.code : undefined
      showError(
        code ? localeStrings.reservationFailed : describeOutcome(error, common.localeStrings.error_submitting_form),
      )
      if (!code || !navigation.isFocused()) return
      // Back in the form the resident sees which times are left.
      if (code === 'clientError') navigation.goBack()
      else navigation.dispatch(returnToAmenities({ tab: 'AmenitiesList' }))
      return
    }
    const text = localeStrings.formatString(localeStrings.reservationCreated, amenity?.name ?? '')
    showMessage({ color: 'success', text })
    logEvent(amenitiesCreateReservationEvent, { amenityId: draft.amenity_id })
  })
  return (
    <ScreenFoot>
      <Button
        disabled={isPending || isSuccess}
        isLoading={isPending}
        onPress={() => unavailableOffline(() => submit())}
      >
        {localeStrings.submitReservation}
      </Button>
    </ScreenFoot>
  )
}

function Change({ reservation }: { reservation: AmenityReservation }) {
  const { spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<ReservationRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const { id: reservationId, amenity_id: amenityId } = reservation
  const { cancel, isCancelling } = useCancel(reservation)
  const modify = () => navigate('ReservationUpdate', { amenityId, reservationId })
  return (
    <ScreenFoot style={{ gap: spacing.sm }}>
      <Button disabled={isCancelling} onPress={() => unavailableOffline(modify)}>
        {localeStrings.modify}
      </Button>
      <Button variation="muted" disabled={isCancelling} onPress={() => unavailableOffline(() => cancel())}>
        {localeStrings.cancelReservation}
      </Button>
    </ScreenFoot>
  )
}

function useCancel({ id: reservationId, amenity_id: amenityId, rev }: AmenityReservation) {
  const { confirm } = useDialog()
  const { showError, withdrawError } = useErrorBanner('reservation')
  const showSuccess = useSuccessBanner()
  const { mutateAsync, isPending, isSuccess } = useDeleteReservationMutation({
    unitId: useUnitId(),
    amenityId,
    reservationId,
    rev,
  })
  useGoOn(isSuccess)

  const cancel = useOneAtATime(!isSuccess, async () => {
    const isSure = await confirm({
      title: localeStrings.cancelReservationTitle,
      description: localeStrings.cancelReservationMessage,
      confirmText: localeStrings.cancelReservationConfirm,
      cancelText: localeStrings.cancelReservationKeep,
    })
    if (!isSure) return
    withdrawError()
    try {
      await mutateAsync()
    } catch (error) {
      const isChanged = error instanceof ReservationError && error.code === 'reservationChanged'
      showError(
        isChanged
          ? localeStrings.reservationChanged
          : describeOutcome(error, common.localeStrings.error_submitting_form),
      )
      return
    }
    showSuccess(localeStrings.reservationCanceled)
    logEvent(amenitiesCancelReservationEvent, { amenityId })
  })
  return { cancel, isCancelling: isPending || isSuccess }
}
