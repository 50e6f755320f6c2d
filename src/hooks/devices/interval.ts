import type { DeviceRecord } from '@habitra/device-kit'
import { isOverdue } from '../../utils/http'

type Devices = readonly Pick<DeviceRecord, 'id' | 'online'>[]

const FOLLOWED_FOR = 5 * 60_000

let lostAt = -Infinity

/** Notes whether a device has gone offline between two reads. */
export function compareDevices(held: Devices = [], read: Devices) {
  const wasOnline = new Set(held.filter(({ online }) => online).map(({ id }) => id))
  if (read.some(({ id, online }) => !online && wasOnline.has(id))) lostAt = Date.now()
}

/**
 * Milliseconds until the next regular read. The socket says when something has changed, but not that a device is back: a
 * door that answers again after some minutes shouldn't look out of reach for long. Without the socket the app has to ask for
 * everything.
 */
export function getInterval(isConnected: boolean, { data = [], error }: { data?: Devices; error: Error | null }) {
  // Each try has taken its time: the line may be back since the last one began.
  if (isOverdue(error)) return 1000
  const isLookedFor = data.some(({ online }) => !online) && Date.now() < lostAt + FOLLOWED_FOR
  return isConnected && !error && !isLookedFor ? 60_000 : 10_000
}
