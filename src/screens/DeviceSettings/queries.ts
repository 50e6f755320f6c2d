import { isEqual, wait } from '@habitra/utils'
import { useMutation } from '@tanstack/react-query'
import { useHubRebootMutation } from '../../hooks/hubs'
import { useErrorBanner } from '../../utils/banners'
import { getUnitDevices } from '../../utils/devices'
import { mergeRecord, readForSave } from '../../utils/edits'
import { isUnanswered, type ReadOptions } from '../../utils/http'
import { unitChannel } from '../../utils/socket'
import { useUnitId } from '../../utils/units'
import { updateDeviceSettings } from './api'
import { getSettingsValues, toUpdate, type SettingsChange } from './settings'
import { localeStrings } from './strings'

/** The hub's answer to an update; it names neither the device nor the request. */
interface DeviceConfigurationStatus {
  request_type: string
  status: string
}

interface Listeners {
  onApplied: () => void
  onFailed: () => void
  /** The hub was never asked; the resident has been told. */
  onUnsent: () => void
  deviceModel?: string
}

let stopListening: (() => void) | undefined

/** Sends new settings to a thermostat. The hub's answer may come after the screen has gone, and counts all the same. */
export function useUpdateDeviceSettings({ onApplied, onFailed, onUnsent, deviceModel }: Listeners) {
  const unitId = useUnitId()
  const { mutate: rebootHub } = useHubRebootMutation()
  const { showError, withdrawError } = useErrorBanner('device-settings')

  const onAnswer = ({ request_type, status }: DeviceConfigurationStatus) => {
    if (request_type !== 'update_config' || (status !== 'success' && status !== 'error')) return
    stopListening?.()
    if (status === 'error') return onFailed()
    onApplied()
    // This model takes new settings on as it runs.
    if (!deviceModel?.includes('TH6320ZW2')) rebootHub({ unitId })
  }

  return useMutation({
    mutationFn: async ({ deviceId, edit, parameters }: SettingsChange & { deviceId: number }) => {
      // All settings go out together: those that weren't touched as the thermostat has them by now.
      const readValues = async (options?: ReadOptions) => {
        const device = (await getUnitDevices(unitId, options)).find(({ id }) => id === deviceId)
        return device && getSettingsValues(device, parameters)
      }
      const held = await readForSave(readValues)
      const values = held ? mergeRecord(edit, held) : edit.after
      void followUnheard({
        isApplied: async () => isEqual(await readValues(), values),
        onApplied: () => onAnswer({ request_type: 'update_config', status: 'success' }),
      })
      try {
        await updateDeviceSettings(unitId, deviceId, toUpdate(values, parameters))
      } catch (error) {
        // Without a reply the hub may be at it: its answer tells, or that none comes.
        if (!isUnanswered(error)) throw error
      }
    },
    onMutate: () => {
      withdrawError()
      return listen(onAnswer)
    },
    onError: (_error, _update, stop) => {
      // The hub has answered all the same, or the resident has tried again.
      if (stop !== stopListening) return
      stopListening?.()
      showError(localeStrings.device_settings_settings_failed)
      onUnsent()
    },
  })
}

/** Only the last update waits for an answer: two would take the same one for theirs. */
function listen(onAnswer: (answer: DeviceConfigurationStatus) => void) {
  stopListening?.()
  const channel = unitChannel
  const listener = channel?.on('device_configuration_status', onAnswer)
  stopListening = () => {
    channel?.off('device_configuration_status', listener)
    stopListening = undefined
  }
  return stopListening
}

/** Whoever comes back to the app later than this doesn't expect the hub to reboot now. */
const REBOOT_EXPECTED_FOR = 15 * 60_000

/** While the app is away or without network its channel ends, and the answer isn't heard: the thermostat's record tells. */
async function followUnheard({ isApplied, onApplied }: { isApplied: () => Promise<boolean>; onApplied: () => void }) {
  const [update, channel] = [stopListening, unitChannel]
  const deadline = Date.now() + REBOOT_EXPECTED_FOR
  const isAwaited = () => update === stopListening && Date.now() < deadline
  while (isAwaited()) {
    await wait(5000)
    if (isAwaited() && channel !== unitChannel && (await isApplied().catch(() => false)) && isAwaited()) onApplied()
  }
}
