import { Timer } from '@habitra/icons'
import { Button, Card, CardFlatList, LoadingCard, plainText, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useStackHeaderScrollHandler } from '../../components/NavigationHeader'
import { useBottomTabInsets } from '../../components/TabBar'
import { useListAmenitiesQuery, useListReservationsQuery } from '../../hooks/amenities'
import type { Amenity } from '../../utils/amenities'
import { logEvent } from '../../utils/analytics'
import { useUnitId } from '../../utils/units'
import { AmenityPicture } from './AmenityPicture'
import { amenitiesBrowseTabEvent, amenitiesViewDetailEvent } from './events'
import { localeStrings } from './strings'
import { useScheduleDescriptors } from './useScheduleDescriptors'

/** Everything that the community's residents share. */
export function AmenitiesList() {
  const { spacing } = useTheme()
  const unitId = useUnitId()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const amenities = useListAmenitiesQuery({ unitId })
  const reservations = useListReservationsQuery({ unitId, status: 'current' })
  return (
    <AnimatedList
      {...amenities}
      keyExtractor={({ id }) => id}
      refreshing={amenities.refreshing || reservations.refreshing}
      onRefresh={() => Promise.all([amenities.onRefresh(), reservations.onRefresh()])}
      ItemComponent={AmenitiesListItem}
      LoadingItemComponent={LoadingCard}
      contentContainerStyle={{ padding: spacing.md, paddingTop: spacing.xs }}
      ListFooterComponentStyle={{ minHeight: 92, paddingBottom: bottom }}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      onLayout={() => logEvent(amenitiesBrowseTabEvent)}
    />
  )
}

const AnimatedList = Animated.createAnimatedComponent(CardFlatList<Amenity>)

function AmenitiesListItem({ item }: { item: Amenity }) {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation()
  const hours = useScheduleDescriptors(item) ?? []
  const { view, view_amenity, formatString } = localeStrings
  const open = () => {
    logEvent(amenitiesViewDetailEvent, { amenityId: item.id })
    navigate('Reservations', { screen: 'AmenityDetail', params: { amenityId: item.id } })
  }
  return (
    <Card>
      <AmenityPicture amenity={item} style={{ borderRadius: 0 }} />
      <View style={{ gap: spacing.sm, padding: spacing.md }}>
        <View style={{ gap: spacing.xxs }}>
          <Typography role="heading" aria-level={2} variation="semibold.title.four" numberOfLines={1}>
            {item.name}
          </Typography>
          <Typography variation="regular.caption.large" numberOfLines={2}>
            {item.description}
          </Typography>
        </View>
        {hours.length > 0 && (
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}>
            <Timer size={24} color={colors.textCaption} />
            <Typography
              {...plainText}
              variation="regular.caps.large"
              color="textCaption"
              numberOfLines={2}
              style={{ flexShrink: 1, textTransform: 'uppercase' }}
            >
              {hours.join('\n')}
            </Typography>
          </View>
        )}
        <Button
          size="small"
          aria-label={formatString(view_amenity, item.name)}
          onPress={open}
          style={{ alignSelf: 'flex-start' }}
        >
          {view}
        </Button>
      </View>
    </Card>
  )
}
