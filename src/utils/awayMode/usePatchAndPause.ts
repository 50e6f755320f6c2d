import type { DeviceRecord } from '@habitra/device-kit'
import { isEqual, wait } from '@habitra/utils'
import { useMutation, useQueryClient, type QueryClient } from '@tanstack/react-query'
import { logEvent, onPressDisableAwayModeEvent, onPressEnableAwayModeEvent } from '../analytics'
import { useErrorBanner } from '../banners'
import { devicesQueryKey, getUnitDevices, getUnitDevicesQueryKey, updateDevice } from '../devices'
import { isRefused } from '../http'
import { hubQueryKey } from '../hubs/queryKey'
import { unitChannel } from '../socket'
import { common } from '../strings'
import { pauseAutomations, useUnitId } from '../units'
import { mutationKey } from './mutationKey'
import {
  getPatchesTodo,
  onAttributeChange,
  patchesAreEqual,
  type AttributePush,
  type AwayUpdates,
  type Patches,
} from './patches'

interface AwayModeVariables {
  enabled: boolean
  /** Types of devices on the platform; absent: all. */
  deviceTypes?: string[]
}

/**
 * Switches away mode: the devices take their away values, then the platform's automations leave them alone.
 * `uiElement` is the surface with the control, `updates` the away values of each type of device.
 */
export function usePatchAndPause({ uiElement, updates }: { uiElement: string; updates: AwayUpdates }) {
  const client = useQueryClient()
  const { showError, withdrawError } = useErrorBanner()
  const unitId = useUnitId()

  return useMutation({
    mutationKey,
    mutationFn: async ({ enabled, deviceTypes }: AwayModeVariables) => {
      logEvent(enabled ? onPressEnableAwayModeEvent(uiElement) : onPressDisableAwayModeEvent(uiElement))
      if (enabled) await setAwayValues({ read: () => readDevices(client, unitId, deviceTypes), updates })
      try {
        await pauseAutomations({ deviceTypes, enabled, unitId })
      } catch (error) {
        if (isRefused(error) || !(await isSwitched({ unitId, deviceTypes, enabled }))) throw error
      }
    },
    onMutate: () => withdrawError(),
    onError: (_error, { enabled }) => {
      const { unable_to_set_away_mode, unable_to_disable_away_mode } = common.localeStrings
      showError(enabled ? unable_to_set_away_mode : unable_to_disable_away_mode)
      // A hub that has gone offline is the likely reason.
      void client.invalidateQueries({ queryKey: hubQueryKey })
    },
    onSettled: () => {
      void client.invalidateQueries({ queryKey: devicesQueryKey })
    },
  })
}

/** Without a clear no the platform may have done it all the same: its devices tell. */
async function isSwitched({ unitId, deviceTypes, enabled }: AwayModeVariables & { unitId: number | undefined }) {
  const devices = ofTypes(await getUnitDevices(unitId).catch(() => []), deviceTypes)
  return devices.length > 0 && devices.every(({ paused }) => paused === enabled)
}

const ofTypes = (devices: DeviceRecord[], types?: string[]) =>
  types ? devices.filter(({ type }) => types.includes(type)) : devices

async function readDevices(client: QueryClient, unitId: number | undefined, types?: string[]) {
  const devices = await client.fetchQuery({
    queryKey: getUnitDevicesQueryKey(unitId),
    queryFn: () => getUnitDevices(unitId),
    staleTime: 0,
    // The resident waits: fail at once instead of trying again, or waiting for a network.
    retry: false,
    networkMode: 'always',
  })
  return ofTypes(devices, types)
}

/** Done when the devices themselves report their away values: the reply to a command only says that it was taken. */
async function setAwayValues({ read, updates }: { read: () => Promise<DeviceRecord[]>; updates: AwayUpdates }) {
  const getMissing = async () => getPatchesTodo({ devices: await read(), updates })
  const patchesTodo = await getMissing()
  let patchesDone: Patches = {}
  const onFoundUpdate = (confirmed: Patches) => {
    patchesDone = { ...patchesDone, ...confirmed }
  }
  const channel = unitChannel
  const listener = channel?.on('attribute_state', (resp: AttributePush) =>
    onAttributeChange({ resp, onFoundUpdate, patchesDone, patchesTodo }),
  )
  try {
    const patches = Object.entries(patchesTodo)
    await Promise.allSettled(patches.map(([id, attributes]) => updateDevice({ id: Number(id), attributes })))
    const deadline = Date.now() + 10_000
    while (!patchesAreEqual(patchesTodo, patchesDone)) {
      if (Date.now() > deadline) {
        // Without the socket nobody has told what the devices did.
        if (isEqual(await getMissing(), {})) return
        throw new Error('Unable to set Away Mode')
      }
      await wait(200)
    }
  } finally {
    channel?.off('attribute_state', listener)
  }
}
