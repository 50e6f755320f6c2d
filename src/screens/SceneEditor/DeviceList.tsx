import { useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import Devices, { standardAllowedOutcomeTypes } from '../../components/DeviceList'
import { useEditedUnitDevices } from '../../components/EditorPage'
import { useHeaderLeftBack } from '../../components/HeaderOptions'
import type { SceneRoutes, StackNavigation } from '../../components/navigation'
import { useScene } from '../../components/Scenes'

/** Offers the devices that the scene can still set. */
export function DeviceList() {
  const { spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<SceneRoutes>>()
  const { scene } = useScene()
  const devices = useEditedUnitDevices()
  useHeaderLeftBack({})

  const offered = devices.filter(
    ({ id, type, disable_automations }) =>
      standardAllowedOutcomeTypes.includes(type) &&
      !disable_automations &&
      !scene.devices.some(({ device }) => device.id === id),
  )
  return (
    <View style={{ flex: 1, paddingHorizontal: spacing.md }}>
      <Devices
        filteredDevices={offered}
        onPress={({ item: device }) => navigate('DeviceOutcome', { device, attributes: {} })}
      />
    </View>
  )
}
