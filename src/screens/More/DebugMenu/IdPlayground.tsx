/*
 * Lists the ids of the current unit, the signed-in profile, the unit's group and organization,
 * then those of devices and cameras, as lines of selectable text. The data comes from separate
 * hooks, so the screen draws at once and fills in as results arrive. Until a value is there, its
 * line shows a fallback such as "No Unit ID".
 */
import { AssistiveText, FlatListItemSeparator, ListItemValue, useTheme } from '@habitra/native-ui'
import { ScrollView } from 'react-native'
import { useUnitDevicesQuery } from '../../../hooks/devices'
import { useProfileQuery } from '../../../hooks/profile'
import { useRingDevices } from '../../../hooks/ring'
import { useCurrentUnitListType } from '../../../hooks/units'
import { listByName } from '../../../utils/devices'

/** By which ids the platform knows the resident, their home and what is in it. */
export function IdPlayground() {
  const { colors } = useTheme()
  const unit = useCurrentUnitListType()
  const { data: profile } = useProfileQuery()
  // Undefined until the query has data, which keeps the "Device IDs" heading away. An empty list
  // still brings up the heading, with no device lines below it.
  const { data: devices } = useUnitDevicesQuery({ select: listByName })
  const { data: cameras } = useRingDevices()
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }}>
      <AssistiveText>Unit, User, and Property IDs</AssistiveText>
      <IdListItem>{`Unit ID: ${unit?.id ?? 'No Unit ID'}`}</IdListItem>
      <IdListItem>{`User ID: ${profile?.id ?? 'No ID'}`}</IdListItem>
      <IdListItem>{`Property ID: ${unit?.group_id ?? 'No Property ID'}`}</IdListItem>
      <IdListItem>{`Org ID: ${unit?.group.organization_id ?? 'No Org ID'}`}</IdListItem>
      {devices && <AssistiveText>Device IDs</AssistiveText>}
      {devices?.map(({ id, name }) => (
        <IdListItem key={id}>{`${name} ID: ${id}`}</IdListItem>
      ))}
      {cameras?.map(({ id, description }) => (
        <IdListItem key={`camera ${id}`}>{`${description} ID: ${id}`}</IdListItem>
      ))}
    </ScrollView>
  )
}

const IdListItem = ({ children }: { children: string }) => (
  <>
    <ListItemValue selectable style={{ marginLeft: 16, marginTop: -1 }}>
      {children}
    </ListItemValue>
    <FlatListItemSeparator />
  </>
)
