import { ChevronDown, Hub } from '@habitra/icons'
import { Chip, HStack, PressableOpacity, touchReach, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useHubQuery } from '../../hooks/hubs'
import { useCurrentUnitListType, useUnitQuery, useUnitsQuery } from '../../hooks/units'
import { logEvent } from '../../utils/analytics'
import { useIsOnline } from '../../utils/connectivity'
import { returnTo } from '../../utils/returnTo'
import { common } from '../../utils/strings'
import { useUnitInfo } from '../../utils/units'
import { unitSelectPressed } from './events'
import { localeStrings } from './strings'

/** In the header: the current unit, the way to the others, and how its hub is. */
export function UnitSelectHeaderBottom() {
  const { colorByMode, rounding, spacing } = useTheme()
  return (
    <VStack
      spacing={spacing.sm}
      style={{
        padding: spacing.md,
        marginTop: spacing.xxs,
        borderRadius: rounding.xl,
        backgroundColor: colorByMode('gray100', 'gray800'),
      }}
    >
      <UnitTitle />
      <HubChip />
    </VStack>
  )
}

function UnitTitle() {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const { data: unit } = useUnitQuery()
  const { totalRecords = 0 } = useUnitsQuery()
  const entry = useCurrentUnitListType()

  const chooseUnit = () =>
    unavailableOffline(() => {
      logEvent(unitSelectPressed)
      navigate('ChangeUnit')
    })
  return (
    <HStack align="center" spacing={spacing.sm}>
      <View style={{ flexShrink: 1 }}>
        <crashReporting.Masked>
          <Typography variation="semibold.title.five" aria-level={2} numberOfLines={1}>
            {unit?.data.marketing_name ?? entry?.marketing_name}
          </Typography>
        </crashReporting.Masked>
      </View>
      {totalRecords > 1 && (
        <PressableOpacity
          role="button"
          aria-label={localeStrings.view_all_units}
          onPress={chooseUnit}
          style={[touchReach(16), { flexShrink: 0 }]}
        >
          <ChevronDown size={24} color={colors.primary} />
        </PressableOpacity>
      )}
    </HStack>
  )
}

function HubChip() {
  const { dispatch } = useNavigation()
  const { data: unit } = useUnitInfo()
  const { data: hub } = useHubQuery(unit?.hubId)
  if (!useIsOnline() || !hub) return null

  const { formatString, online, offline } = common.localeStrings
  const openHub = () =>
    dispatch(
      returnTo('TabNavigator', {
        screen: 'SmartHomeNavigator',
        params: { screen: 'SmartHome', params: { screen: 'Hub' } },
      }),
    )
  return (
    <HStack>
      <Chip variation="muted" color={hub.online ? 'success' : 'warning'} iconLeft={Hub} hitSlop={16} onPress={openHub}>
        {formatString(localeStrings.your_home_is, hub.online ? online : offline)}
      </Chip>
    </HStack>
  )
}
