import { useScene } from '../../components/Scenes'
import { useUnitDevicesQuery } from '../../hooks/devices'

/** The scene that is being edited, without the devices that have left the home meanwhile: the platform refuses them. */
export function useSceneInHome() {
  const { scene } = useScene()
  const { data: home } = useUnitDevicesQuery()
  const devices = scene.devices.filter(({ device }) => home?.some(({ id }) => id === device.id) ?? true)
  return { ...scene, devices }
}
