import { act, renderHook, waitFor } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { setCurrentUnit } from '../../utils/units'
import { useHubRebootScheduled, useSetHubRebootScheduled } from './scheduledReboot'

test('the reboot of one hub is not announced for that of another unit, and forgotten there', async () => {
  await setCurrentUnit({ unitId: 1 })
  const useBoth = () => ({ date: useHubRebootScheduled(), set: useSetHubRebootScheduled() })
  const { result } = renderHook(useBoth, { wrapper: TestProviders })
  const date = '2030-01-01T10:00:00Z'
  const expectDate = (expected: string | undefined) => waitFor(() => expect(result.current.date).toBe(expected))
  await act(() => result.current.set(date))
  await expectDate(date)
  await act(() => setCurrentUnit({ unitId: 2 }))
  await expectDate(undefined)
  await act(() => setCurrentUnit({ unitId: 1 }))
  await act(async () => {})
  await expectDate(undefined)
})
