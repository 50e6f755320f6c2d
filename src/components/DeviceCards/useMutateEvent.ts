import type { DeviceCommand } from '@habitra/device-kit'
import { useFeatureCounter } from '../../utils/review'
import { getUsedFeature, mutateEvent } from './mutateEvent'

/** Returns a function that counts a command given on the screen that `uiElement` names. */
export function useMutateEvent({ uiElement }: { uiElement: string }) {
  const countUse = useFeatureCounter()
  return (command: DeviceCommand) => {
    const feature = getUsedFeature(command)
    if (feature) countUse(feature)
    mutateEvent({ ...command, uiElement })
  }
}
