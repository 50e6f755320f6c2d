import type { DeviceRecord } from '@habitra/device-kit'
import { ChevronRight } from '@habitra/icons'
import { FlatList, ListItemLabelValue, ListItemTouchableContainer, Typography, useTheme } from '@habitra/native-ui'
import { CommonActions, useNavigation } from '@react-navigation/native'
import { EmptyDeviceList } from '../../components/DeviceList'
import { LoadingActivityItem } from '../../components/LoadingActivityItem'
import { useSafeContent } from '../../components/SafeSpace'
import { useAreReadingsCurrent, useUnitDevicesQuery } from '../../hooks/devices'
import { useClearDeepLinkOnMount } from '../../hooks/links'
import { logEvent } from '../../utils/analytics'
import { canTroubleshootDevice, findKind, getInitialTroubleshootScreen } from '../../utils/troubleshooting'
import { deviceChosenEvent } from './events'
import { getDeviceFriendlyModel } from './names'
import { localeStrings } from './strings'

/** The unit's devices for which there are tests. */
export function DeviceTroubleshootList() {
  const { colors, spacing } = useTheme()
  const { data, error, refreshing, onRefresh } = useUnitDevicesQuery()
  const devices = data?.filter(canTroubleshootDevice)
  useClearDeepLinkOnMount()
  return (
    <FlatList
      data={devices}
      isLoading={!devices}
      error={error}
      refreshing={refreshing}
      onRefresh={onRefresh}
      keyExtractor={({ id }) => String(id)}
      ItemComponent={DeviceItem}
      LoadingItemComponent={LoadingActivityItem}
      numLoadingItems={4}
      itemSeparators={false}
      ListHeaderComponent={ListHeader}
      ListEmptyComponent={EmptyDeviceList}
      totalRecords={devices?.length ?? 0}
      totalRecordsLoaded={devices?.length ?? 0}
      totalPages={1}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ paddingVertical: spacing.md })}
    />
  )
}

function ListHeader() {
  const { spacing } = useTheme()
  return (
    <Typography variation="semibold.body.large" style={{ marginHorizontal: spacing.md, marginBottom: spacing.md }}>
      {localeStrings.select_device_troubleshoot}
    </Typography>
  )
}

function DeviceItem({ item: device }: { item: DeviceRecord }) {
  const { colors, colorByMode } = useTheme()
  const { dispatch } = useNavigation()
  const { id, type, attributes, model, name, online } = device
  const isKnown = useAreReadingsCurrent()
  const open = () => {
    // `navigate` can't tell so many names apart.
    dispatch(CommonActions.navigate(getInitialTroubleshootScreen(device), { id, type, attributes }))
    const kind = findKind(type, attributes, 'Failed to log troubleshoot item press')
    if (kind) logEvent(deviceChosenEvent(kind))
  }
  return (
    <ListItemTouchableContainer
      role="button"
      onPress={open}
      rightDetail={<ChevronRight color={colors.primary} size={24} />}
      touchableStyle={{ marginBottom: 4 }}
    >
      <ListItemLabelValue
        label={getDeviceFriendlyModel(model, type) ?? ''}
        labelStyle={{ color: colorByMode('gray600', 'gray400') }}
        modifier={isKnown ? (online ? 'online' : 'offline') : undefined}
        modifierStyle={{ color: colors[online ? 'successPrimary' : 'errorPrimary'], textTransform: 'uppercase' }}
        value={name}
      />
    </ListItemTouchableContainer>
  )
}
