/*
 * Chooses what a thermostat's settings open with. The device record is looked up by the id in the
 * route; a thermostat whose supported modes include emergency heat gets a list of two rows, each
 * leading to its own screen, and any other device gets the display settings directly in this
 * place. Both screens find their device through route params, so the rows pass the id on.
 */
import { getDeviceAttribute, type DeviceRecord } from '@habitra/device-kit'
import { ChevronRight } from '@habitra/icons'
import { ListItemTouchableContainer, ListItemValue, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { modalTitles, type DeviceSettingsRoutes, type StackNavigation } from '../../components/navigation'
import { useUnitDevice } from '../../hooks/devices'
import { ThermostatSettings } from './ThermostatSettings'

/** A list for thermostats that can heat in an emergency; the others have only their display. */
export function DeviceSettings() {
  const { deviceId, deviceModel } = useRoute<RouteProp<DeviceSettingsRoutes, 'DeviceSettings'>>().params
  const { navigate } = useNavigation<StackNavigation<DeviceSettingsRoutes>>()
  const { colors, spacing } = useTheme()
  const { data: device } = useUnitDevice(deviceId)
  // Until the record has loaded this is false too, so the display settings come first and the list
  // replaces them once the mode is known.
  if (!useHasEmergencyHeat(device)) return <ThermostatSettings />

  const { thermostat_settings, emergency_heat } = modalTitles.localeStrings
  const rows = [
    { title: thermostat_settings, open: () => navigate('ThermostatSettings', { deviceId, deviceModel }) },
    { title: emergency_heat, open: () => navigate('EmergencyHeat', { deviceId }) },
  ]
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ paddingHorizontal: spacing.md }}
    >
      {rows.map(({ title, open }) => (
        <ListItemTouchableContainer
          key={title}
          onPress={open}
          rightDetail={<ChevronRight size={24} color={colors.iconTier1} />}
        >
          <ListItemValue numberOfLines={2}>{title}</ListItemValue>
        </ListItemTouchableContainer>
      ))}
    </ScrollView>
  )
}

/**
 * The modes are one comma-separated text. Splitting it compares whole names: "heat,emergency_heat"
 * matches, "heat" alone doesn't, and a missing attribute counts as no.
 */
export const useHasEmergencyHeat = (device: DeviceRecord | null | undefined) =>
  device?.type === 'thermostat' &&
  Boolean(getDeviceAttribute('supported_modes', device.attributes)?.split(',').includes('emergency_heat'))
