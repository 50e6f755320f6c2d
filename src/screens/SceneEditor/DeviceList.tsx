import type { DeviceRecord } from '@habitra/device-kit'
import { useNavigation } from '@react-navigation/native'
import { standardAllowedOutcomeTypes } from '../../components/DeviceList'
import { DevicePage } from '../../components/EditorPage'
import type { SceneRoutes, StackNavigation } from '../../components/navigation'
import { useScene } from '../../components/Scenes'

/** Offers the devices that the scene can still set. */
export function DeviceList() {
  const { navigate } = useNavigation<StackNavigation<SceneRoutes>>()
  const { scene } = useScene()
  const isOffered = ({ id, type, disable_automations }: DeviceRecord) =>
    standardAllowedOutcomeTypes.includes(type) &&
    !disable_automations &&
    !scene.devices.some(({ device }) => device.id === id)
  return (
    <DevicePage isOffered={isOffered} onPress={(device) => navigate('DeviceOutcome', { device, attributes: {} })} />
  )
}
