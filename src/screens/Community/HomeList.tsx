import { useTheme } from '@habitra/native-ui'
import Animated from 'react-native-reanimated'
import { crashReporting } from '../../bridges/crashReporting'
import { useStackHeaderScrollHandler } from '../../components/NavigationHeader'
import { DashboardRentPayWidget } from '../../components/RentPayWidget'
import { useBottomTabInsets } from '../../components/TabBar'
import { useBrandingTheme } from '../../hooks/branding'
import { useHasRentPay } from '../../hooks/persona'
import { usePropertyQuery } from '../../hooks/property'
import { useUnitQuery } from '../../hooks/units'
import { CommunityTile } from './CommunityTile'

/** The community's own page. */
export function HomeList() {
  const { colors, spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const [branding] = useBrandingTheme()
  const { data: unit, isLoading: isUnitLoading } = useUnitQuery()
  const { data: property, isLoading } = usePropertyQuery(unit?.data.group_id)
  const { image_url, street_address_1, marketing_name, city, state, zip } = unit?.data ?? {}
  return (
    <Animated.ScrollView
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ gap: spacing.md, padding: spacing.md, paddingBottom: bottom + spacing.md }}
    >
      <crashReporting.Masked>
        <CommunityTile
          image={branding?.imageAliases.image_url ?? image_url}
          propertyName={property?.marketing_name}
          address={street_address_1}
          city={city}
          state={state}
          zip={zip}
          marketingName={marketing_name}
          isLoading={isUnitLoading || isLoading}
        />
      </crashReporting.Masked>
      {useHasRentPay() && <DashboardRentPayWidget />}
    </Animated.ScrollView>
  )
}
