/*
 * Renders the device status under a fake clock that passes midnight, and checks that the last
 * activity request starts with the new day.
 */
import { act, render } from '@testing-library/react-native'
import { startOfToday } from 'date-fns'
import { TestProviders } from '../../utils/testProviders'
import { setUnitInformation, unitsApi } from '../../utils/units'
import { TroubleshootDeviceStatus } from './TroubleshootDeviceStatus'

test('a page that stays open over midnight looks for the jams of the new day', async () => {
  await setUnitInformation(204)
  // Month 0 is January. Five minutes on from 23:58 it is 00:03 on the 10th.
  jest.useFakeTimers({ now: new Date(2026, 0, 9, 23, 58) })
  const noActivity = { records: [], total_pages: 1, total_records: 0 }
  const read = jest.spyOn(unitsApi, 'getDevicesActivity').mockResolvedValue(noActivity)
  render(<TroubleshootDeviceStatus id={2001} />, { wrapper: TestProviders })
  await act(() => jest.advanceTimersByTimeAsync(5 * 60_000))
  // `startOfToday` reads the fake clock too, so it gives the 10th.
  expect(read.mock.lastCall?.[0].filters?.start).toBe(startOfToday().toISOString())
})
