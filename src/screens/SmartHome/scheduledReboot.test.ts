import { act, renderHook, waitFor } from '@testing-library/react-native'
import { settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { setCurrentUnit } from '../../utils/units'
import { useClearHubRebootScheduled, useHubRebootScheduled, useSetHubRebootScheduled } from './scheduledReboot'

const date = '2030-01-01T10:00:00Z'
const useReboot = () => ({
  date: useHubRebootScheduled(),
  set: useSetHubRebootScheduled(),
  clear: useClearHubRebootScheduled(),
})

test('the reboot of one hub is not announced for that of another unit, and forgotten there', async () => {
  await setCurrentUnit({ unitId: 1 })
  const { result } = renderHook(useReboot, { wrapper: TestProviders })
  const expectDate = (expected: string | undefined) => waitFor(() => expect(result.current.date).toBe(expected))
  await act(() => result.current.set(date))
  await expectDate(date)
  await act(() => setCurrentUnit({ unitId: 2 }))
  await expectDate(undefined)
  await act(() => setCurrentUnit({ unitId: 1 }))
  await act(async () => {})
  await expectDate(undefined)
})

test('a reboot that is done early ends the announcement for its own hub alone', async () => {
  await setCurrentUnit({ unitId: 1 })
  const { result } = renderHook(useReboot, { wrapper: TestProviders })
  await settled()
  const { clear } = result.current
  await act(() => setCurrentUnit({ unitId: 2 }))
  await settled()
  await act(() => result.current.set(date))
  await waitFor(() => expect(result.current.date).toBe(date))
  await act(async () => clear())
  await settled()
  expect(result.current.date).toBe(date)
  await act(async () => result.current.clear())
  await waitFor(() => expect(result.current.date).toBeUndefined())
})
