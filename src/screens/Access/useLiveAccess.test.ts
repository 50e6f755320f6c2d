import { TZDateMini } from '@date-fns/tz/date/mini'
import { renderHook, waitFor } from '@testing-library/react-native'
import { format } from 'date-fns'
import { residents, units } from '../../../local-platform'
import type { AccessItem } from '../../utils/accessItems'
import type { DayName } from '../../utils/weekdays'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useAccessTimes } from './useLiveAccess'

test('a recurring code opens the door by the clock there, wherever the phone is', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  const timezone = 'Pacific/Kiritimati'
  platform.addFault({ on: 'GET *service-requests/new', change: { location: { timezone } } })
  const there = TZDateMini.tz(timezone)
  const hours = { startAt: format(there, 'HH:mm:00'), endAt: '23:59:00', repeatOn: [format(there, 'EEEE') as DayName] }
  const item = { id: 1, type: 'guest', activationType: 'recurring', ...hours } as AccessItem
  const { result } = renderHook(() => useAccessTimes(item).timing, { wrapper: TestProviders })
  expect(result.current).toBe('at_time')
  await waitFor(() => expect(result.current).toBe('until_time'))
})
