import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { keyValueStore } from '../../bridges/keyValueStore'
import { asyncStorageKeys, storeQueryKeys } from './keys'

/** A reboot or box sync that the app follows, together with the parameters of the screen that started it. */
export interface HubRebootState {
  /** The unit whose hub it is: in another unit the record means nothing. */
  unitId: number
  rebootType: 'reboot' | 'box-sync'
  /** When the platform accepted it, ISO 8601 in UTC. */
  startTime: string
  /** When the hub was first seen offline; absent until then. */
  offlineTime?: string
  [parameter: string]: unknown
}

export async function fetchHubRebootState(): Promise<HubRebootState | null> {
  const text = await keyValueStore.getItem(asyncStorageKeys.hubReboot).catch((error: unknown) => {
    throw new Error(`Failed to fetch hub reboot state: ${error}`)
  })
  return text ? readState(text) : null
}

function readState(text: string): HubRebootState | null {
  try {
    const state: unknown = JSON.parse(text)
    return isHubRebootState(state) ? state : null
  } catch {
    return null // Unreadable is as good as absent: the wait for the hub has to end somehow.
  }
}

/** Without a time to count from the wait would never end. */
const isHubRebootState = (state: unknown): state is HubRebootState =>
  typeof state === 'object' &&
  state !== null &&
  'startTime' in state &&
  'rebootType' in state &&
  !Number.isNaN(Date.parse(String(state.startTime)))

type Change = (stored: HubRebootState | null) => HubRebootState | null

let lastWrite: Promise<unknown> = Promise.resolve()

/** Without a state the hub is no longer followed. A function gets what is stored once all earlier writes are through. */
export function setHubRebootState(next?: HubRebootState | null | Change) {
  const write = lastWrite.then(async () => store(typeof next === 'function' ? next(await fetchHubRebootState()) : next))
  lastWrite = write.catch(() => undefined)
  return write
}

async function store(state: HubRebootState | null | undefined) {
  try {
    if (state) await keyValueStore.setItem(asyncStorageKeys.hubReboot, JSON.stringify(state))
    else await keyValueStore.removeItem(asyncStorageKeys.hubReboot)
  } catch (error) {
    throw new Error(`Failed to set hub reboot state: ${error}`)
  }
}

const queryKey = storeQueryKeys.detail('hubReboot')

export const useHubRebootState = () => useQuery({ queryKey, queryFn: fetchHubRebootState, networkMode: 'always' })

export function useSetHubRebootState() {
  const client = useQueryClient()
  return useMutation({
    mutationFn: setHubRebootState,
    networkMode: 'always',
    // A wait that was closed must be gone for whoever opens unfinished ones, before the phone has written it.
    onMutate: async (next) => {
      await client.cancelQueries({ queryKey })
      if (typeof next !== 'function') client.setQueryData(queryKey, next ?? null)
    },
    onError: (error) => console.warn(error.message),
    onSettled: () => client.invalidateQueries({ queryKey }),
  })
}
