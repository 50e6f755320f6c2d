import { TZDateMini } from '@date-fns/tz/date/mini'
import { plainText, StatusBadge, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { isSameDay } from 'date-fns/isSameDay'
import { View } from 'react-native'
import { useWidgetMenu } from '../../../components/DashboardWidgets'
import { returnToAmenities } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useAmenityQuery, useListAmenitiesQuery, useReservations } from '../../../hooks/amenities'
import { useReservationTimes } from '../../../hooks/amenities/useReservationTimes'
import { useTimezone } from '../../../hooks/useTimezone'
import { useFormatDate } from '../../../hooks/language'
import { useLiveTime } from '../../../hooks/useLiveTime'
import type { AmenityReservation } from '../../../utils/amenities'
import { withWholeTimes } from '../../../utils/dates'
import { statusOf } from '../../../utils/http'
import { common } from '../../../utils/strings'
import { useUnitId } from '../../../utils/units'
import { CardsWidget } from './CardsWidget'
import { localeStrings } from './strings'
import { LinesPlaceholder } from './LinesPlaceholder'
import { WidgetCardButton } from './WidgetCardButton'

/** What the unit has reserved of the community's amenities, the next first. */
export default function DashboardAmenitiesWidget({ unitId }: { unitId: number | undefined }) {
  const { dispatch } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { amenities: options } = useWidgetMenu()
  const amenities = useListAmenitiesQuery({ unitId })
  const reservations = useReservations({ unitId, status: 'current' })
  const now = useLiveTime()

  // The cards take their names from the amenities; without reservations nobody has to wait for those.
  const pending = [reservations, ...(reservations.data.length > 0 ? [amenities] : [])].filter((list) => list.isLoading)
  const list = {
    data: reservations.data,
    isLoading: pending.length > 0,
    error: pending.find(({ error }) => error)?.error ?? null,
    onRefresh: () => Promise.all(pending.map((each) => each.onRefresh())),
  }
  return (
    <CardsWidget
      type="Amenities"
      title={common.localeStrings.amenities}
      options={options}
      action={() => unavailableOffline(() => dispatch(returnToAmenities({ tab: 'AmenitiesList' })))}
      buttonLabel={localeStrings.make_reservation}
      list={list}
      placeholder={<LinesPlaceholder />}
      renderCard={(reservation, width) => (
        <AmenityCard key={reservation.id} reservation={reservation} width={width} now={now} />
      )}
    />
  )
}

interface AmenityCardProps {
  reservation: AmenityReservation
  width: number
  now: number
}

/** The resident relies on the time, also while nobody can tell the amenity's name. */
function AmenityCard({ reservation, width, now }: AmenityCardProps) {
  const { colorByMode, spacing } = useTheme()
  const { navigate } = useNavigation()
  const { format } = useFormatDate()
  const { id: reservationId, amenity_id: amenityId, start_date_time, timezone, created_date_time } = reservation
  const { data: amenity, error } = useAmenityQuery({ unitId: useUnitId(), amenityId })
  const times = useReservationTimes(reservation, timezone)
  const clock = useTimezone([timezone])
  if (!times || !clock || (!amenity && statusOf(error) === 404)) return null
  if (!amenity && !error) return <LinesPlaceholder />

  const [start, today] = [Date.parse(start_date_time), now].map((time) => new TZDateMini(time, clock))
  const isToday = start && today && isSameDay(start, today)
  return (
    <WidgetCardButton
      width={width}
      onPress={() => navigate('Reservations', { screen: 'ReservationDetail', params: { reservationId } })}
    >
      <Typography {...plainText} variation="semibold.caption.large" numberOfLines={1}>
        {amenity?.name ?? common.localeStrings.reservation}
      </Typography>
      <Typography variation="regular.body.small" numberOfLines={2}>
        {withWholeTimes(`${times.date}, ${times.time}`)}
      </Typography>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          minHeight: 24,
          marginTop: spacing.xxs,
        }}
      >
        <Typography variation="regular.body.small" style={{ color: colorByMode('gray700', 'gray400') }}>
          {created_date_time &&
            localeStrings.formatString(localeStrings.reservation_submitted, format(created_date_time, 'MMM d'))}
        </Typography>
        {isToday && (
          <StatusBadge status="knowledge" size="semibold.title.four" style={{ height: 24 }}>
            {localeStrings.today}
          </StatusBadge>
        )}
      </View>
    </WidgetCardButton>
  )
}
