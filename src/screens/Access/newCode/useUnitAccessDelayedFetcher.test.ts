import { wait } from '@habitra/utils'
import { act, renderHook } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { appState } from '../../../bridges/appState/fake'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { useUnitAccessDelayedFetcher } from './useUnitAccessDelayedFetcher'

test('a new code has not failed because the resident was away while the lock took it', async () => {
  await enterHome(residents.ana, units.everything)
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  const { result } = renderHook(() => useUnitAccessDelayedFetcher(() => false), { wrapper: TestProviders })
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  await pass(5)
  act(() => appState.changes.raise('background'))
  await pass(120)
  act(() => appState.changes.raise('active'))
  await pass(16)
  expect(result.current.stage).toBe('Waiting')
  await pass(1)
  expect(result.current.stage).toBe('Failed')

  // Nor while the platform has yet to take the second try.
  act(() => void result.current.retry(() => wait(20_000)))
  act(() => appState.changes.raise('background'))
  act(() => appState.changes.raise('active'))
  await pass(20)
  expect(result.current.stage).toBe('Delaying')
  await pass(3)
  expect(result.current.stage).toBe('Waiting')
})
