import { useTheme } from '@habitra/native-ui'
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback } from 'react'
import { View } from 'react-native'
import { SplitButtonGroup } from '../../components/FormFields'
import type { CommunityTabRoutes, StackNavigation } from '../../components/navigation'
import { useReservations } from '../../hooks/amenities'
import { logEvent } from '../../utils/analytics'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { AmenitiesList } from './AmenitiesList'
import { viewAmenitiesTabEvent } from './events'
import { ReservationsList } from './ReservationsList'
import { localeStrings } from './strings'

type Tab = NonNullable<NonNullable<CommunityTabRoutes['Amenities']>['tab']>

/** What the community's residents share, and what the unit has reserved of it. */
export function Amenities() {
  const { colors } = useTheme()
  const { params } = useRoute<RouteProp<CommunityTabRoutes, 'Amenities'>>()
  const view = params?.tab ?? 'AmenitiesList'
  useFocusEffect(useCallback(() => logEvent(viewAmenitiesTabEvent), []))
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <AmenityNavBar view={view} />
      {view === 'ReservationsList' ? <ReservationsList /> : <AmenitiesList />}
    </View>
  )
}

function AmenityNavBar({ view }: { view: Tab }) {
  const { spacing } = useTheme()
  const { setParams } = useNavigation<StackNavigation<CommunityTabRoutes, 'Amenities'>>()
  const { totalRecords, isLoading, error } = useReservations({ unitId: useUnitId(), status: 'current' })
  const { browse, reservations, formatString } = localeStrings
  const options: { label: string; value: Tab }[] = [
    { label: browse, value: 'AmenitiesList' },
    // None is a count, too, which nobody knows after a failure.
    { label: formatString(reservations, isLoading && error ? '–' : totalRecords), value: 'ReservationsList' },
  ]
  return (
    <SplitButtonGroup
      label={common.localeStrings.amenities}
      size="small"
      dynamicButtonWidths
      options={options}
      value={view}
      onChangeValue={(tab) => setParams({ tab })}
      style={{ margin: spacing.md, marginBottom: spacing.xs }}
    />
  )
}
