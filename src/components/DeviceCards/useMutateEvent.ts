import type { DeviceCommand } from '@habitra/device-kit'
import { useFeatureCounter, type TrackedFeature } from '../../utils/review'
import { mutateEvent } from './mutateEvent'

/** Returns a function that counts a command given on the screen that `uiElement` names. */
export function useMutateEvent({ uiElement }: { uiElement: string }) {
  const countUse = useFeatureCounter()
  return (command: DeviceCommand) => {
    const feature = getFeature(command)
    if (feature) countUse(feature)
    mutateEvent({ ...command, uiElement })
  }
}

function getFeature({ device, meta }: DeviceCommand): TrackedFeature | undefined {
  if (device.type !== 'thermostat') return features[device.type]
  return meta?.type === 'increment' || meta?.type === 'decrement' ? 'thermostatAdjustments' : undefined
}

const features: Partial<Record<string, TrackedFeature>> = {
  entry_control: 'toggledLocks',
  garage_door_controller: 'toggledShadesOrGarageDoors',
  shade_control: 'toggledShadesOrGarageDoors',
}
