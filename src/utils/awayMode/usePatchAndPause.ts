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

/** How often away mode has been switched. Devices that kept their away values are named only if it hasn't been since. */
let runs = 0

/** Ends when the devices have been sent their former values after a failed try: the next try waits for that. */
let lastTaking: Promise<unknown> | undefined

/** Outside of the hook: there the React Compiler would read `runs` only for the comparison, which would then always hold. */
function followRun() {
  const run = runs
  return () => run === runs
}

const WISH_HOLDS_FOR = 15 * 60_000

/**
 * A phone stops an app that is left, and the switch to away mode then goes on when the app is opened again. After that long the
 * resident may be home, and no longer want away mode.
 */
function expectWanted(askedAt: number) {
  if (Date.now() > askedAt + WISH_HOLDS_FOR) throw new Error('Away mode is no longer wanted')
}

type Pause = AwayModeVariables & { unitId: number | undefined }

const pause = (request: Pause) =>
  writeSurely({ write: () => pauseAutomations(request), read: async () => (await isSwitched(request)) || undefined })

/** For when the reply got lost: the devices tell whether the platform has paused or resumed its automations. */
async function isSwitched({ unitId, deviceTypes, enabled }: Pause) {
  const devices = ofTypes(await getUnitDevices(unitId), deviceTypes)
  return devices.length > 0 && devices.every(({ paused }) => paused === enabled)
}

const ofTypes = (devices: DeviceRecord[], types?: string[]) =>
  types ? devices.filter(({ type }) => types.includes(type)) : devices

async function readDevices(client: QueryClient, unitId: number | undefined) {
  const queryKey = getUnitDevicesQueryKey(unitId)
  // Otherwise `fetchQuery` would join a read that is on its way, and that may have begun before the last command.
  await client.cancelQueries({ queryKey, exact: true })
  let devices: Promise<DeviceRecord[]> | undefined
  // The cache keeps this function for its later reads of the devices: it has to ask the platform each time.
  const queryFn = () => (devices = getUnitDevices(unitId))
  // The resident waits: fail at once instead of trying again, or waiting for a network.
  const options = { staleTime: 0, retry: false, networkMode: 'always', ...urgent } as const
  await client.fetchQuery({ queryKey, queryFn, ...options }).catch(() => undefined)
  // Not what `fetchQuery` gives: when a command cancels the read, that is the old devices.
  return devices ?? getUnitDevices(unitId)
}

/** The device with the states that it was told last, which the platform may not know yet. */
function withUnanswered(device: DeviceRecord): DeviceRecord {
  const told = getUnansweredAttributes(device.id)
  const attributes = device.attributes?.map((attribute) => ({
    ...attribute,
    pending_state: told.find(({ name }) => name === attribute.name)?.state || attribute.pending_state,
  }))
  return { ...device, attributes }
}
