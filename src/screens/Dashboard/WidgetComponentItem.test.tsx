import { renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { getDashboardDeviceWidget as device } from '../../hooks/dashboardWidgets'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import type { UserPreferences } from '../../utils/userPreferences'
import { useDrawnWidgets } from './WidgetComponentItem'

const [LOCK, THERMOSTAT, LIGHT, NONE] = [2001, 2002, 2003, 9]

beforeAll(async () => {
  await enterHome(residents.ana, units.everything)
})

test('the dashboard shows each stored widget that has a card, once', async () => {
  const broken = { ...device(LOCK), data: null }
  const stored = [device(LIGHT), device(THERMOSTAT), broken, device(LOCK), device(NONE), device(LIGHT)]
  const layout = { version: 3, last_updated: '', dashboard: { primaryWidgets: [], scenes: [], widgets: stored } }
  const { result } = renderHook(() => useDrawnWidgets(layout as UserPreferences), { wrapper: TestProviders })
  await waitFor(() => expect(result.current).toEqual([device(LIGHT), device(LOCK)]))
})
