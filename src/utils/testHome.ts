import { act } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import type { Platform } from '../../local-platform'
import { AuthAtom } from '../app/store/atoms/authentication'
import { resetBridges } from '../bridges/fakes'
import { bust, login } from './credentials'
import { startTestPlatform } from './http/testPlatform'
import { client } from './queryClient'
import { clearStores } from './storage'
import { setCurrentUnit, unitCell } from './units'

let platform: Platform | undefined

/**
 * A resident at home in a world of their own: signed in, the unit current, nothing stored, cached or changed by an
 * earlier test. Call it in `beforeEach`, or in `beforeAll` where tests build on each other.
 */
export async function enterHome(
  resident: { email: string; password: string },
  unitId?: number,
  world?: Parameters<Platform['freshWorld']>[0],
) {
  platform ??= await startTestPlatform()
  platform.freshWorld(world)
  resetBridges()
  clearStores()
  bust()
  unitCell.bust()
  client.clear()
  await login(resident)
  getDefaultStore().set(AuthAtom, 'AUTHENTICATED')
  const home = platform.world.units.find(({ id }) => id === unitId)
  if (home) await setCurrentUnit({ unitId, hubId: home.hub?.id })
  return platform
}

/** Until nothing has been read or written for a moment: one reply may set off the next read only once it is drawn. */
export async function settled() {
  for (let quietLooks = 0; quietLooks < 3;) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)))
    quietLooks = client.isFetching() + client.isMutating() ? 0 : quietLooks + 1
  }
}

let clock: jest.SpyInstance | undefined
afterEach(() => clock?.mockRestore())

/** Until the test ends the clock runs twenty times as fast. It first leaps ahead by some milliseconds. */
export function hurry(leap = 0) {
  const startedAt = Date.now() + leap
  const start = performance.now()
  clock = jest.spyOn(Date, 'now').mockImplementation(() => startedAt + 20 * (performance.now() - start))
}
