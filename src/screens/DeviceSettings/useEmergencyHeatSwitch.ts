import { getDeviceAttribute, type DeviceRecord } from '@habitra/device-kit'
import { useOneAtATime } from '@habitra/hooks'
import { wait } from '@habitra/utils'
import { useQueryClient } from '@tanstack/react-query'
import { useDeviceMutation } from '../../components/DeviceCards'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useToldMutation } from '../../hooks/useToldMutation'
import { useMessageBanner } from '../../utils/banners'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { statusOf } from '../../utils/http'
import { device as deviceStrings } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { localeStrings } from './strings'

/** A thermostat has this long to do what it is told. */
const LIMIT = 15_000
const STEP = 200

const isHeating = (device: DeviceRecord | undefined) =>
  getDeviceAttribute('mode', device?.attributes) === 'emergency_heat'

/** Says how it ended also when the resident has left the screen meanwhile. */
export function useEmergencyHeatSwitch(device: DeviceRecord) {
  const { id } = device
  const client = useQueryClient()
  const queryKey = getUnitDevicesQueryKey(useUnitId())
  const { mutateAsync: command } = useDeviceMutation(id)
  const { unavailableOffline } = useOfflineBannerContext()
  const showMessage = useMessageBanner()

  const { mutateAsync, isPending, variables } = useToldMutation({
    subject: `emergency-heat-${id}`,
    mutationFn: (on: boolean) =>
      followCommand({
        // Without emergency heat it goes on heating, whatever it did before.
        request: command({ attributes: [{ name: 'mode', state: on ? 'emergency_heat' : 'heat' }] }),
        isDone: () => isHeating(client.getQueryData<DeviceRecord[]>(queryKey)?.find((held) => held.id === id)) === on,
      }),
    onSuccess: (isDone, on) => {
      const { emergency_heat_enabled, emergency_heat_disabled } = localeStrings
      const text = on ? emergency_heat_enabled : emergency_heat_disabled
      if (isDone) showMessage({ color: 'success', text, isPlain: true })
      else showMessage({ color: 'warning', text: deviceStrings.localeStrings.device_timeout_message })
    },
  })
  // Its failure has been told. Until the switch is drawn as disabled it takes a second press.
  const change = useOneAtATime(true, (on: boolean) => mutateAsync(on).catch(() => undefined))
  return {
    value: isPending ? variables : isHeating(device),
    disabled: isPending,
    onValueChange: (on: boolean) => unavailableOffline(() => change(on)),
  }
}

/**
 * Done is what the thermostat itself reports: the reply says only that it was told, and may get lost when it was. Resolves
 * to false when it reports nothing in time.
 */
async function followCommand({ request, isDone }: { request: Promise<unknown>; isDone: () => boolean }) {
  let failure: unknown
  request.catch((error: unknown) => {
    failure = error
  })
  // Counts steps, not the time: a phone that sleeps hears nothing of its devices.
  for (let waited = 0; waited < LIMIT && statusOf(failure) === undefined; waited += STEP) {
    if (isDone()) return true
    await wait(STEP)
  }
  if (failure) throw failure
  return false
}
