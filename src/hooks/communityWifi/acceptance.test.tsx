/*
 * Takes one answer about the community's network from the hooks into the store and out again, with
 * the answer of another unit already there.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { keyValueStore } from '../../utils/storage'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useDeleteCommunityWifiStorage, useSetCommunityWifiAcceptance, useUnitAcceptedCommunityWifi } from '.'

const stored = async () => JSON.parse((await keyValueStore.getItem('bulkWifiAccepted')) ?? 'null')

test('an answer counts for its unit, leaves those of others, and can be forgotten', async () => {
  await enterHome(residents.ana, units.everything)
  // Stored before the hooks mount, so that their first read finds it and a write has something to
  // merge with.
  await keyValueStore.setItem('bulkWifiAccepted', '{"57":true}')
  const { result } = renderHook(
    () => ({
      answer: useUnitAcceptedCommunityWifi(),
      dismiss: useSetCommunityWifiAcceptance(false).mutate,
      forget: useDeleteCommunityWifiStorage(),
    }),
    { wrapper: TestProviders },
  )
  act(() => result.current.dismiss())
  await waitFor(() => expect(result.current.answer).toBe(false))
  // The hook's value alone wouldn't prove a write, so the store is read too.
  await waitFor(async () => expect(await stored()).toEqual({ 57: true, [units.everything]: false }))
  act(() => void result.current.forget())
  await waitFor(() => expect(result.current.answer).toBeUndefined())
  // An empty map, not a missing key: forgetting takes unit 57 along.
  await waitFor(async () => expect(await stored()).toEqual({}))
})
