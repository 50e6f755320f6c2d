import type { DeviceRecord } from '@habitra/device-kit'
import { useMutation, useQueryClient, type QueryClient } from '@tanstack/react-query'
import { logEvent, onPressDisableAwayModeEvent, onPressEnableAwayModeEvent } from '../analytics'
import { useErrorBanner } from '../banners'
import { devicesQueryKey, getUnansweredAttributes, getUnitDevices, getUnitDevicesQueryKey } from '../devices'
import { hubQueryKey } from '../hubs/queryKey'
import { urgent } from '../queryClient'
import { common } from '../strings'
import { describeOutcome, writeSurely } from '../sureWrites'
import { pauseAutomations, useUnitId } from '../units'
import { mutationKey } from './mutationKey'
import { findLeftAway, setAwayValues, takeAwayValuesBack, type AwayChange } from './awayValues'
import { getPatchesTodo, type AwayUpdates } from './patches'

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
  const { showError, withdrawError } = useErrorBanner('away-mode')
  const unitId = useUnitId()

  async function takeBack(change: AwayChange) {
    const isLast = followRun()
    const taking = takeAwayValuesBack(change)
    lastTaking = taking
    const { answers } = await taking
    await answers
    const remaining = await findLeftAway(change, isLast)
    if (!isLast() || remaining.length === 0) return
    withdrawError()
    const names = remaining.map(({ name }) => name).join(', ')
    showError(common.localeStrings.formatString(common.localeStrings.unable_to_take_back_away_mode, names))
  }

  return useMutation({
    mutationKey,
    mutationFn: async ({ enabled, deviceTypes }: AwayModeVariables) => {
      const askedAt = Date.now()
      runs += 1
      logEvent(enabled ? onPressEnableAwayModeEvent(uiElement) : onPressDisableAwayModeEvent(uiElement))
      if (!enabled) return pause({ unitId, deviceTypes, enabled })
      const read = async () => ofTypes(await readDevices(client, unitId), deviceTypes).map(withUnanswered)
      await lastTaking
      const devices = await read()
      expectWanted(askedAt)
      const change: AwayChange = { devices, patches: getPatchesTodo({ devices, updates }), read }
      try {
        await setAwayValues(change)
        expectWanted(askedAt)
        await pause({ unitId, deviceTypes, enabled })
      } catch (error) {
        void takeBack(change)
        throw error
      }
    },
    onMutate: () => withdrawError(),
    onError: (error, { enabled }) => {
      const { unable_to_set_away_mode, unable_to_disable_away_mode } = common.localeStrings
      showError(describeOutcome(error, enabled ? unable_to_set_away_mode : unable_to_disable_away_mode))
      // A hub that has gone offline is the likely reason.
      void client.invalidateQueries({ queryKey: hubQueryKey })
    },
    onSettled: () => {
      void client.invalidateQueries({ queryKey: devicesQueryKey })
    },
  })
}

/** How often away mode has been switched: what is still to be said of an earlier time is old news. */
let runs = 0

/** Whoever tries again at once begins with the home as it was before the first try. */
let lastTaking: Promise<unknown> | undefined

/** Not part of the hook, where the compiler would have the count compared with itself. */
function followRun() {
  const run = runs
  return () => run === runs
}

const WISH_HOLDS_FOR = 15 * 60_000

/**
 * A phone stops the app that is left, which goes on upon the return: whoever comes back to it later than this may be home
 * again, and no longer wants to be away.
 */
function expectWanted(askedAt: number) {
  if (Date.now() > askedAt + WISH_HOLDS_FOR) throw new Error('Away mode is no longer wanted')
}

type Pause = AwayModeVariables & { unitId: number | undefined }

const pause = (request: Pause) =>
  writeSurely({ write: () => pauseAutomations(request), read: async () => (await isSwitched(request)) || undefined })

/** Without a clear no the platform may have done it all the same: its devices tell. */
async function isSwitched({ unitId, deviceTypes, enabled }: Pause) {
  const devices = ofTypes(await getUnitDevices(unitId), deviceTypes)
  return devices.length > 0 && devices.every(({ paused }) => paused === enabled)
}

const ofTypes = (devices: DeviceRecord[], types?: string[]) =>
  types ? devices.filter(({ type }) => types.includes(type)) : devices

async function readDevices(client: QueryClient, unitId: number | undefined) {
  const queryKey = getUnitDevicesQueryKey(unitId)
  // A read that is on its way may have left before the last command, and would be joined.
  await client.cancelQueries({ queryKey, exact: true })
  let devices: Promise<DeviceRecord[]> | undefined
  // The cache reads the devices by this function from now on: it has to ask the platform each time.
  const queryFn = () => (devices = getUnitDevices(unitId))
  // The resident waits: fail at once instead of trying again, or waiting for a network.
  const options = { staleTime: 0, retry: false, networkMode: 'always', ...urgent } as const
  await client.fetchQuery({ queryKey, queryFn, ...options }).catch(() => undefined)
  // A command given meanwhile has the cache answer with what it held before.
  return devices ?? getUnitDevices(unitId)
}

/** The platform may not have heard yet what a device was told last. */
function withUnanswered(device: DeviceRecord): DeviceRecord {
  const told = getUnansweredAttributes(device.id)
  const attributes = device.attributes?.map((attribute) => ({
    ...attribute,
    pending_state: told.find(({ name }) => name === attribute.name)?.state || attribute.pending_state,
  }))
  return { ...device, attributes }
}
