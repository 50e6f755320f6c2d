/*
 * Checks flags and the hub reboot record against the fake key-value store, whose entries and
 * failure the tests set directly. Flags forgive unreadable text and failed reads by giving the
 * fallback. The reboot record treats unreadable text as absent but reports a failing store as an
 * error.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import {
  fetchHubRebootState,
  getAsyncStorageBooleanFactory,
  setHubRebootState,
  useAsyncStorageBooleanMutation,
  useOnboarded,
  type HubRebootState,
} from '.'

beforeEach(resetBridges)

// "fallback" is a marker, not a value: such rows must follow whichever fallback is passed, so each
// row is read with both.
test.each([
  ['true', true],
  ['false', false],
  [undefined, 'fallback'],
  ['TRUE', 'fallback'],
  ['"true"', 'fallback'],
  ['1', 'fallback'],
  ['{', 'fallback'],
])('a flag stored as %s reads as %s', async (text, flag) => {
  if (text !== undefined) keyValueStore.state.entries.set('onboarded', text)
  for (const fallback of [true, false]) {
    const read = getAsyncStorageBooleanFactory('onboarded', fallback)
    expect(await read()).toBe(flag === 'fallback' ? fallback : flag)
  }
})

test('a flag that the phone does not give out reads as the fallback', async () => {
  keyValueStore.state.failure = new Error('busy')
  expect(await getAsyncStorageBooleanFactory('onboarded', true)()).toBe(true)
})

test('a stored flag is read again before the caller hears of the success', async () => {
  // With an infinite gcTime the client sets no clean-up timers, which could otherwise outlive the
  // test.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } } })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  )
  const keys = { queryKey: ['store', 'onboarded'], asyncStorageKey: 'onboarded' }
  const seen: unknown[] = []
  // Records what the cache holds at the moment the caller is told; it would still be false if the
  // new read were not awaited.
  const onSuccess = () => void seen.push(client.getQueryData(keys.queryKey))
  const { result } = renderHook(
    () => ({ flag: useOnboarded(), set: useAsyncStorageBooleanMutation(keys, { onSuccess }) }),
    { wrapper },
  )
  await waitFor(() => expect(result.current.flag.data).toBe(false))
  await act(() => result.current.set.mutateAsync(true))
  expect(seen).toEqual([true])
  expect(keyValueStore.state.entries.get('onboarded')).toBe('true')
})

test('the reboot of a hub is followed until it is cleared or can no longer be read', async () => {
  // The extra id must survive the round trip, since the record also carries the parameters of the
  // screen.
  const state: HubRebootState = { unitId: 7, rebootType: 'reboot', startTime: '2025-03-04T21:05:00.000Z', id: 3 }
  await setHubRebootState(state)
  expect(await fetchHubRebootState()).toEqual(state)
  await setHubRebootState(null)
  expect(await fetchHubRebootState()).toBeNull()

  // The second text breaks off and fails to parse; the third parses, but has no startTime.
  for (const unreadable of ['', '{"startTime"', '[]']) {
    keyValueStore.state.entries.set('hubReboot', unreadable)
    expect(await fetchHubRebootState()).toBeNull()
  }
  // The fake's failure hits reads and writes alike, and both messages wrap the original error.
  keyValueStore.state.failure = new Error('disk full')
  await expect(fetchHubRebootState()).rejects.toThrow('Failed to fetch hub reboot state: Error: disk full')
  await expect(setHubRebootState(state)).rejects.toThrow('Failed to set hub reboot state: Error: disk full')
})
