import { NamedPicture, plainText, StatusBadge, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { useWidgetMenu } from '../../../components/DashboardWidgets'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { CarrierIcon, PackageTypeIcon } from '../../../components/PackageIcons'
import { useFormatDate } from '../../../hooks/language'
import { useGetViewedPackages, useListPackagesQuery } from '../../../hooks/packages'
import { logEvent } from '../../../utils/analytics'
import {
  formatPackageText,
  getChipText,
  getFilteredPackageList,
  getStatusText,
  type PackageRecord,
} from '../../../utils/packages'
import {
  onPressPickedUpPackageFromDashboardEvent,
  onPressReadyForPickUpPackageFromDashboardEvent,
} from '../../../utils/packages/events'
import { a11y, common } from '../../../utils/strings'
import { CardsWidget, useActivityOption } from './CardsWidget'
import { LinesPlaceholder } from './LinesPlaceholder'
import { WidgetCardButton } from './WidgetCardButton'

/** The packages that wait for the unit at the desk. */
export default function DashboardPackagesWidget({ unitId }: { unitId: number | undefined }) {
  const packages = useListPackagesQuery({ unitId })
  const waiting = getFilteredPackageList(packages.data)
  const hasMore = packages.hasNextPage && !packages.error
  const readOn = useEffectEvent(packages.onEndReached)
  const { length: loaded } = packages.data
  useEffect(() => {
    // Behind pages of what was picked up.
    if (hasMore) readOn()
  }, [hasMore, loaded])
  const { unavailableOffline } = useOfflineBannerContext()
  const menu = useWidgetMenu()
  const activity = useActivityOption()
  return (
    <CardsWidget
      type="Packages"
      title={common.localeStrings.packages}
      options={[{ ...activity, onPress: () => unavailableOffline(() => activity.onPress?.()) }, ...menu.packages]}
      list={{ ...packages, isLoading: packages.isLoading || (hasMore && waiting.length === 0) }}
      shown={waiting}
      placeholder={<LinesPlaceholder />}
      renderCard={(item, width) => <PackagesCard key={item.id} item={item} width={width} />}
    />
  )
}

function PackagesCard({ item, width }: { item: PackageRecord; width: number }) {
  const { colorByMode, spacing } = useTheme()
  const { navigate } = useNavigation()
  const { format } = useFormatDate()
  const isViewed = useGetViewedPackages().includes(item.id)
  const { id, sub_type, carrier, description, status } = item
  const isReleased = status === 'released'
  const open = () => {
    navigate('PackageDetails', { id })
    logEvent(isReleased ? onPressPickedUpPackageFromDashboardEvent : onPressReadyForPickUpPackageFromDashboardEvent)
  }
  const line = { flexDirection: 'row', alignItems: 'center', gap: spacing.xs } as const
  return (
    <WidgetCardButton width={width} onPress={open} style={{ gap: spacing.xs }}>
      <View style={line}>
        <PackageTypeIcon subType={sub_type} size={24} />
        <Typography {...plainText} variation="semibold.caption.large" numberOfLines={1} style={{ flex: 1 }}>
          {formatPackageText(sub_type)}
        </Typography>
        <CarrierIcon carrier={carrier} size={24} />
        {!isViewed && (
          <NamedPicture
            aria-label={a11y.localeStrings.unread_a11y_label}
            style={{
              width: 8,
              height: 8,
              borderRadius: 4,
              backgroundColor: colorByMode('redSalmon600', 'redSalmon400'),
            }}
          />
        )}
      </View>
      {description ? (
        <crashReporting.Masked>
          <Typography variation="regular.body.small" numberOfLines={2}>
            {description}
          </Typography>
        </crashReporting.Masked>
      ) : null}
      <View style={[line, { justifyContent: 'space-between', marginTop: 'auto' }]}>
        <Typography variation="regular.body.small" color="textCaption">
          {getStatusText(item, (time) => format(time, 'MMM d'))}
        </Typography>
        <StatusBadge status={isReleased ? 'default' : 'knowledge'} size="semibold.title.four" style={{ height: 24 }}>
          {getChipText(isReleased)}
        </StatusBadge>
      </View>
    </WidgetCardButton>
  )
}
