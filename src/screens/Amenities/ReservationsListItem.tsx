import { ChevronRight } from '@habitra/icons'
import { Card, Chip, LoadingCard, plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { Photo } from '../../components/Photo'
import { useAmenityQuery } from '../../hooks/amenities'
import { useReservationTimes } from '../../hooks/amenities/useReservationTimes'
import { useFormatDate } from '../../hooks/language'
import type { AmenityReservation, ReservationStatus } from '../../utils/amenities'
import { logEvent } from '../../utils/analytics'
import { withWholeTimes } from '../../utils/dates'
import { statusOf } from '../../utils/http'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { amenitiesViewReservationEvent } from './events'
import { localeStrings } from './strings'

export type ReservationRow = AmenityReservation & { status: ReservationStatus }

/** A reservation in a list; nothing where its amenity has gone, or it can't be told when it is. */
export function ReservationsListItem({ item }: { item: ReservationRow }) {
  const { colors, isLightMode, spacing } = useTheme()
  const { navigate } = useNavigation()
  const { format } = useFormatDate()
  const { data: amenity, error } = useAmenityQuery({ unitId: useUnitId(), amenityId: item.amenity_id })
  const times = useReservationTimes(item, item.timezone)
  if (!times || (!amenity && statusOf(error) === 404)) return null
  if (!amenity && !error) return <LoadingCard />

  const photo = amenity?.media_urls[0]?.fullUrl
  const { submitted, pastReservation, formatString } = localeStrings
  const open = () => {
    logEvent(amenitiesViewReservationEvent)
    navigate('Reservations', { screen: 'ReservationDetail', params: { reservationId: item.id } })
  }
  return (
    <Card>
      <PressableOpacity role="button" onPress={open} style={{ gap: spacing.sm, padding: spacing.md }}>
        <View style={{ flexDirection: 'row', gap: spacing.md }}>
          {photo && <Photo uri={photo} style={{ width: 80, height: 80, borderRadius: 6 }} />}
          <View style={{ flex: 1, gap: spacing.xxs }}>
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xxs }}>
              <Typography {...plainText} variation="semibold.title.five" numberOfLines={2} style={{ flex: 1 }}>
                {amenity?.name ?? common.localeStrings.reservation}
              </Typography>
              <ChevronRight size={18} color={colors.primary} />
            </View>
            <Typography variation="regular.caption.large" color="primaryMuted">
              {withWholeTimes(`${times.date}\n${times.time}`)}
            </Typography>
          </View>
        </View>
        <View
          style={{
            flexDirection: 'row',
            flexWrap: 'wrap',
            alignItems: 'center',
            justifyContent: 'space-between',
            gap: spacing.xs,
          }}
        >
          <Typography
            variation="semibold.caption.medium"
            color="textCaption"
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          >
            {item.created_date_time && formatString(submitted, format(item.created_date_time, 'PP'))}
          </Typography>
          {item.status === 'past' && (
            <Chip color="success" size="small" textStyle={isLightMode && { color: colors.white }}>
              {pastReservation}
            </Chip>
          )}
        </View>
      </PressableOpacity>
    </Card>
  )
}
