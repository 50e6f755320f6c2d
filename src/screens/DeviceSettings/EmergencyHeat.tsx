/*
 * Explains emergency heat and offers its switch. The illustration and texts need nothing from the
 * device, so they show while the record is still loading; the switch joins them once there is a
 * record to act on. If the read succeeds without finding the device, a message takes the place of
 * the whole page.
 */
import type { DeviceRecord } from '@habitra/device-kit'
import { ListItemContainer, ListItemSwitch, ListItemValue, Typography, useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import type { DeviceSettingsRoutes } from '../../components/navigation'
import { DeviceGone } from '../../components/MessageScreen'
import { useSafeContent } from '../../components/SafeSpace'
import { useUnitDevice } from '../../hooks/devices'
import { EmergencyHeatIllustration } from './EmergencyHeatIllustration'
import { localeStrings } from './strings'
import { useEmergencyHeatSwitch } from './useEmergencyHeatSwitch'

/** What emergency heat is for, and its switch. */
export function EmergencyHeat() {
  const { deviceId } = useRoute<RouteProp<DeviceSettingsRoutes, 'EmergencyHeat'>>().params
  const { data: device, isSuccess } = useUnitDevice(deviceId)
  const { colors, spacing } = useTheme()
  const { emergency_heat_copy1, emergency_heat_copy2, emergency_heat_warning } = localeStrings
  // Called before the early return below, since React needs the same hooks in the same order on
  // every render.
  const content = useSafeContent({ alignItems: 'center', gap: 24, paddingHorizontal: spacing.md, paddingVertical: 24 })
  // A missing record alone may only mean that it is still loading; together with a successful read
  // it means that the unit has no such device.
  if (isSuccess && !device) return <DeviceGone id={deviceId} />
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={content}>
      <EmergencyHeatIllustration />
      {[emergency_heat_copy1, emergency_heat_copy2].map((text) => (
        <Typography key={text} variation="semibold.body.medium" style={{ alignSelf: 'flex-start' }}>
          {text}
        </Typography>
      ))}
      <View
        style={{
          width: '100%',
          padding: spacing.md,
          borderTopLeftRadius: 12,
          borderTopRightRadius: 12,
          borderBottomLeftRadius: 4,
          borderBottomRightRadius: 4,
          backgroundColor: colors.textBodyInverse,
        }}
      >
        <Typography variation="regular.body.medium">{emergency_heat_warning}</Typography>
      </View>
      {device && <EmergencyHeatSwitch device={device} />}
    </ScrollView>
  )
}

/**
 * A component of its own because its hook needs a record: the parent can leave out a component
 * while there is none, but may not skip a hook.
 */
function EmergencyHeatSwitch({ device }: { device: DeviceRecord }) {
  // Serves twice, as the visible text and as the switch's own label.
  const label = localeStrings.use_emergency_heat
  return (
    <ListItemContainer
      style={{ alignSelf: 'stretch' }}
      rightDetail={<ListItemSwitch label={label} {...useEmergencyHeatSwitch(device)} />}
    >
      <ListItemValue numberOfLines={3}>{label}</ListItemValue>
    </ListItemContainer>
  )
}
