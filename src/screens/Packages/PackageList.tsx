import { ChevronRight } from '@habitra/icons'
import {
  Box,
  CardFlatList,
  Chip,
  plainText,
  Pressable,
  PressableOpacity,
  Skeleton,
  Typography,
  useTheme,
} from '@habitra/native-ui'
import { UnreadableError } from '@habitra/utils'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { crashReporting } from '../../bridges/crashReporting'
import { EmptyState } from '../../components/EmptyState'
import { useStackHeaderScrollHandler } from '../../components/NavigationHeader'
import { CarrierIcon, PackageTypeIcon } from '../../components/PackageIcons'
import { useBottomTabInsets } from '../../components/TabBar'
import { useFormatDate } from '../../hooks/language'
import { useListPackagesQuery } from '../../hooks/packages'
import { logEvent } from '../../utils/analytics'
import {
  formatPackageText,
  getFilteredPackageList,
  getHistoryCount,
  getStatusText,
  type PackageRecord,
} from '../../utils/packages'
import {
  onPressPackageHistoryEvent,
  onPressPackagesTabEvent,
  onPressPickedUpPackageEvent,
  onPressReadyForPickUpPackageEvent,
} from '../../utils/packages/events'
import { spellDigits } from '../../utils/spellDigits'
import { useUnitId } from '../../utils/units'
import { PackagesEmptyIllustration } from './PackagesEmptyIllustration'
import { localeStrings } from './strings'

/** The packages that wait for the resident, or with `isHistoryList` those that have been picked up. */
export function PackageList({ isHistoryList = false }: { isHistoryList?: boolean }) {
  const { colors, spacing } = useTheme()
  const { bottom } = useBottomTabInsets()
  const { scrollHandler } = useStackHeaderScrollHandler()
  const packages = useListPackagesQuery({ unitId: useUnitId() })
  const { data: all, hasNextPage, totalRecords, error } = packages
  const data = getFilteredPackageList(all, isHistoryList)

  // A page may hold packages of the other kind only, and a list that hasn't grown doesn't ask for the next one.
  const isSearching = data.length === 0 && hasNextPage && !error
  // What can't be read may be of this kind: nobody is told then that there is none.
  const isUnknown = data.length === 0 && !hasNextPage && all.length < totalRecords
  const loaded = all.length
  const rows = useRef(0)
  const readOn = useEffectEvent(() => {
    if (!error && data.length === rows.current) packages.onEndReached()
    rows.current = data.length
  })
  useEffect(() => readOn(), [isSearching, loaded])

  // `useFocusEffect` runs again for every new function.
  useFocusEffect(useCallback(() => logEvent(onPressPackagesTabEvent), []))
  return (
    <AnimatedList
      {...packages}
      data={data}
      isLoading={packages.isLoading || isSearching || isUnknown}
      error={error ?? (isUnknown ? new UnreadableError('[packages] some cannot be read') : null)}
      keyExtractor={({ id }) => String(id)}
      spacing={spacing.sm}
      ItemComponent={PackagesListItem}
      LoadingItemComponent={PackagesListLoadingItem}
      ListHeaderComponent={
        !isHistoryList && all.length > 0 ? <PackagesListHeader historyItemCount={getHistoryCount(all)} /> : null
      }
      ListEmptyComponent={PackagesListEmptyState}
      ListFooterComponentStyle={{ minHeight: 92, paddingBottom: bottom }}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ padding: spacing.md }}
    />
  )
}

const AnimatedList = Animated.createAnimatedComponent(CardFlatList<PackageRecord>)

function PackagesListHeader({ historyItemCount }: { historyItemCount: number }) {
  const { spacing } = useTheme()
  const { navigate } = useNavigation()
  const openHistory = () => {
    navigate('PackageHistory')
    logEvent(onPressPackageHistoryEvent)
  }
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing.sm }}>
      <Typography role="heading" aria-level={2} variation="semibold.title.five">
        {localeStrings.my_packages}
      </Typography>
      {historyItemCount > 0 && (
        <PressableOpacity
          role="link"
          aria-label={localeStrings.packages_history_a11y}
          hitSlop={12}
          onPress={openHistory}
        >
          <Typography color="primary" style={{ textDecorationLine: 'underline' }}>
            {localeStrings.formatString(localeStrings.history, historyItemCount)}
          </Typography>
        </PressableOpacity>
      )}
    </View>
  )
}

/** A touch anywhere opens it; keyboard and screen reader meet one button. */
function PackagesListItem({ item }: { item: PackageRecord }) {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation()
  const { format } = useFormatDate()
  const { id, sub_type, description, carrier, tracking_number, completed_at } = item
  const open = () => {
    navigate('PackageDetails', { id })
    logEvent(completed_at ? onPressPickedUpPackageEvent : onPressReadyForPickUpPackageEvent)
  }
  const line = { flexDirection: 'row', alignItems: 'center', gap: spacing.sm } as const
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={open}
      style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
    >
      <Box style={{ gap: spacing.sm, padding: spacing.md }}>
        <View style={line}>
          <PackageTypeIcon subType={sub_type} />
          <Typography {...plainText} variation="semibold.title.five" numberOfLines={1} style={{ flex: 1 }}>
            {formatPackageText(sub_type)}
          </Typography>
          <Pressable role="button" aria-label={localeStrings.package_details_a11y} hitSlop={12} onPress={open}>
            <ChevronRight size={24} color={colors.primary} />
          </Pressable>
        </View>
        {description ? (
          <crashReporting.Masked>
            <Typography numberOfLines={2}>{description}</Typography>
          </crashReporting.Masked>
        ) : null}
        <View style={[line, { flexWrap: 'wrap' }]}>
          <View style={[line, { flexGrow: 1, flexShrink: 1, flexBasis: 120 }]}>
            <CarrierIcon carrier={carrier} />
            <Typography
              numberOfLines={1}
              aria-label={spellDigits(tracking_number)}
              style={{ flexShrink: 1, maxWidth: 150 }}
            >
              {tracking_number}
            </Typography>
          </View>
          <Chip variation="muted" color={completed_at ? 'success' : 'info'} size="small">
            {getStatusText(item, (time) => format(time, 'MMM d'))}
          </Chip>
        </View>
      </Box>
    </Pressable>
  )
}

function PackagesListLoadingItem() {
  const { spacing } = useTheme()
  const line = { flexDirection: 'row', alignItems: 'center', gap: spacing.sm } as const
  return (
    <Box style={{ gap: spacing.sm, padding: spacing.md }}>
      <View style={line}>
        <Skeleton width={44} height={44} />
        <Skeleton width={180} textVariation="semibold.title.five" />
      </View>
      <Skeleton width={260} textVariation="regular.body.medium" />
      <View style={[line, { justifyContent: 'space-between' }]}>
        <View style={line}>
          <Skeleton circle width={40} />
          <Skeleton width={100} textVariation="regular.body.medium" />
        </View>
        <Skeleton width={100} textVariation="regular.body.medium" />
      </View>
    </Box>
  )
}

const PackagesListEmptyState = () => (
  <View style={{ marginTop: 120 }}>
    <EmptyState
      picture={<PackagesEmptyIllustration />}
      title={localeStrings.empty_package_list_title}
      text={localeStrings.empty_package_list_body}
    />
  </View>
)
