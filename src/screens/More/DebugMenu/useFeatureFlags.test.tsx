/*
 * Follows the feature flags from the first render to a saved override, with a store that holds
 * broken JSON and a service that is offline.
 */
import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { keyValueStore } from '../../../bridges/keyValueStore'
import { remoteConfig } from '../../../bridges/remoteConfig/fake'
import { useRemoteConfig } from '../../../hooks/remoteConfig'
import { client } from '../../../utils/queryClient'
import { TestProviders } from '../../../utils/testProviders'
import { useFeatureFlags, useSetDebugFeatureFlagsMutation } from './useFeatureFlags'

// The query client is shared by the module, so its cache would outlive the test.
afterAll(() => client.clear())

test('the flags come once, also when the service fails, and a developer’s own win', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  // Not JSON, so reading it has to end in no overrides instead of an error.
  await keyValueStore.setItem('debugFeatureFlags', 'unreadable')
  // The service sends texts, and "foreign" is no known flag: it must be missing from the result
  // below.
  remoteConfig.state.active = { example_feature: 'true', foreign: 'true' }
  remoteConfig.state.fetch = () => Promise.reject(new Error('offline'))

  const { result } = renderHook(
    () => {
      // useFeatureFlags just reads the atom, so the hook for the service has to be mounted beside
      // it.
      useRemoteConfig()
      return { ...useFeatureFlags(), save: useSetDebugFeatureFlagsMutation().mutateAsync }
    },
    { wrapper: TestProviders },
  )
  expect(result.current).toMatchObject({ loaded: false, flags: { example_feature: false } })
  await waitFor(() => expect(result.current.loaded).toBe(true))
  expect(result.current.flags).toEqual({ example_feature: true })
  expect(log).toHaveBeenCalledWith('Error fetching remote config values: Error: offline')

  await act(() => result.current.save({ example_feature: false }))
  // The override changes the merged flags and leaves those of the service as they were.
  expect(result.current).toMatchObject({ flags: { example_feature: false }, remoteFlags: { example_feature: true } })
  expect(screen.getByText('Saved debug feature flags successfully.')).toBeTruthy()
})
