import { Calendar, Close, Location, NoAccess, Person, type IconComponent } from '@habitra/icons'
import { Button, plainText, Skeleton, Typography, useTheme, VStack, type TypographyProps } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { useHeaderLeftButton, useHeaderTitle } from '../../components/HeaderOptions'
import { RecordGone, RetryScreen } from '../../components/MessageScreen'
import type { ReservationRoutes, StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { PhotoGallery } from '../../components/PhotoGallery'
import { useSafeContent } from '../../components/SafeSpace'
import { ScreenFoot } from '../../components/ScreenFoot'
import { listAmenitiesQueryKey, useAmenityQuery } from '../../hooks/amenities'
import { useFormatDate } from '../../hooks/language'
import type { Amenity } from '../../utils/amenities'
import { logEvent } from '../../utils/analytics'
import { statusOf } from '../../utils/http'
import { a11y } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { amenitiesStartReservationEvent } from './events'
import { localeStrings } from './strings'
import { useGoBack } from './useGoBack'
import { useScheduleDescriptors } from './useScheduleDescriptors'

/** What there is to know of an amenity before it is reserved. */
export function AmenityDetail() {
  const { colors, spacing } = useTheme()
  const { amenityId } = useRoute<RouteProp<ReservationRoutes, 'AmenityDetail'>>().params
  const unitId = useUnitId()
  const { data: amenity, error, isPaused, refetch } = useAmenityQuery({ unitId, amenityId })
  const goBack = useGoBack({ tab: 'AmenitiesList' })
  useHeaderTitle(amenity?.name ?? '')
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.go_back_a11y_label, onPress: goBack })
  const content = useSafeContent({ gap: spacing.md, padding: spacing.md }, !amenity?.enable_reservations)
  if (statusOf(error) === 404) return <RecordGone listedIn={listAmenitiesQueryKey({ unitId })} />
  if (!amenity && (error || isPaused)) return <RetryScreen onRetry={() => void refetch()} />

  const photos = amenity?.media_urls.flatMap(({ fullUrl }) => fullUrl ?? [])
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ScrollView contentContainerStyle={content}>
        {photos ? <PhotoGallery photos={photos} style={{ height: 190 }} /> : <Skeleton width="100%" height={190} />}
        {amenity ? <Details amenity={amenity} /> : <Skeleton width={200} textVariation="regular.caption.large" />}
        {amenity ? (
          <Typography>{amenity.description}</Typography>
        ) : (
          [0, 1, 2].map((line) => <Skeleton key={line} width="100%" textVariation="regular.body.medium" />)
        )}
      </ScrollView>
      {amenity?.enable_reservations && <Reserve amenity={amenity} />}
    </View>
  )
}

function Details({ amenity }: { amenity: Amenity }) {
  const { spacing } = useTheme()
  const { formatDuration } = useFormatDate()
  const hours = useScheduleDescriptors(amenity) ?? []
  const { place, guest_capacity, enable_reservations, max_duration } = amenity
  const { formatString, max_capacity, max_duration: longest } = localeStrings
  const duration = formatDuration({ hours: Math.floor(max_duration / 60), minutes: max_duration % 60 })
  return (
    <VStack spacing={spacing.sm}>
      {place && <Detail icon={Location}>{place.name}</Detail>}
      {Boolean(guest_capacity) && (
        <Detail icon={Person}>{formatString(max_capacity, (guest_capacity ?? 0).toLocaleString())}</Detail>
      )}
      {hours.length > 0 && (
        <Detail icon={Calendar} style={{ textTransform: 'uppercase' }}>
          {hours.join('\n')}
        </Detail>
      )}
      {enable_reservations && max_duration > 0 && <Detail icon={NoAccess}>{formatString(longest, duration)}</Detail>}
    </VStack>
  )
}

function Detail({ icon: Icon, ...text }: { icon: IconComponent } & TypographyProps) {
  const { colors, spacing } = useTheme()
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}>
      <Icon size={24} color={colors.textCaption} />
      <View style={{ flexShrink: 1 }}>
        <Typography {...plainText} variation="regular.caption.large" color="textCaption" {...text} />
      </View>
    </View>
  )
}

function Reserve({ amenity: { id: amenityId } }: { amenity: Amenity }) {
  const { navigate } = useNavigation<StackNavigation<ReservationRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const open = () => {
    logEvent(amenitiesStartReservationEvent, { amenityId })
    navigate('ReservationCreate', { amenityId })
  }
  return (
    <ScreenFoot>
      <Button onPress={() => unavailableOffline(open)}>{localeStrings.reserve}</Button>
    </ScreenFoot>
  )
}
