import type { DeviceRecord } from '@habitra/device-kit'
import { ChevronRight } from '@habitra/icons'
import { FlatList, ListItemTouchableContainer, ListItemValue, Typography, useTheme } from '@habitra/native-ui'
import type { StyleProp, ViewStyle } from 'react-native'
import { useUnitDevicesQuery } from '../../hooks/devices'
import { common } from '../../utils/strings'
import { LoadingActivityItem } from '../LoadingActivityItem'
import { useSafeContent } from '../SafeSpace'

interface DeviceListProps {
  /** All devices of the unit when absent. */
  filteredDevices?: readonly DeviceRecord[]
  onPress: (pressed: { item: DeviceRecord }) => void
}

/** Lets the resident pick one of the unit's devices. */
export function DeviceList({ filteredDevices, onPress }: DeviceListProps) {
  const { data, error, refreshing, onRefresh } = useUnitDevicesQuery()
  return (
    <FlatList
      data={filteredDevices ?? data}
      isLoading={!data}
      error={error}
      refreshing={refreshing}
      onRefresh={onRefresh}
      ItemComponent={createItemComponent(onPress)}
      LoadingItemComponent={LoadingActivityItem}
      numLoadingItems={8}
      itemSeparators={false}
      ListHeaderComponent={null}
      ListEmptyComponent={EmptyDeviceList}
      totalRecords={filteredDevices?.length ?? 0}
      totalRecordsLoaded={filteredDevices?.length ?? 0}
      totalPages={1}
      contentContainerStyle={useSafeContent()}
    />
  )
}

const createItemComponent = (onPress: DeviceListProps['onPress']) =>
  function Item({ item }: { item: DeviceRecord }) {
    const { spacing } = useTheme()
    return <DeviceListItem item={item} onPress={onPress} style={{ marginBottom: spacing.xxs }} />
  }

interface DeviceListItemProps {
  item: DeviceRecord
  onPress: DeviceListProps['onPress']
  style?: StyleProp<ViewStyle>
}

function DeviceListItem({ item, onPress, style }: DeviceListItemProps) {
  const { colors } = useTheme()
  return (
    <ListItemTouchableContainer
      role="button"
      onPress={() => onPress({ item })}
      rightDetail={<ChevronRight color={colors.primary} size={24} />}
      touchableStyle={style}
    >
      <ListItemValue numberOfLines={1}>{item.name}</ListItemValue>
    </ListItemTouchableContainer>
  )
}

export function EmptyDeviceList() {
  const { spacing } = useTheme()
  return (
    <Typography style={{ padding: spacing.xs, textAlign: 'center' }}>
      {common.localeStrings.no_devices_found}
    </Typography>
  )
}
