/*
 * Checks which stored widgets `useDrawnWidgets` keeps when it runs against the local platform. The
 * stored list mixes drawable widgets with an unknown type, a device without data, ids that match
 * nothing and a duplicate. What is left has to keep the stored order, and the two cases differ
 * only in the unit's rent portal.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import type { PropsWithChildren } from 'react'
import {
  dashboardHomeSecurityWidget as security,
  dashboardRentPayWidget as rentPay,
  getDashboardDeviceWidget as device,
  getDashboardRingDeviceWidget as camera,
} from '../../hooks/dashboardWidgets'
import { PersonaContextProvider } from '../../hooks/persona'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import type { UserPreferences } from '../../utils/userPreferences'
import { useDrawnWidgets } from './WidgetComponentItem'

/**
 * `NONE` matches neither a device nor a camera, and is stored once as each.
 */
const [LOCK, THERMOSTAT, LIGHT, DOORBELL, NONE] = [2001, 2002, 2003, 61, 9]

const InUnit = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <PersonaContextProvider>{children}</PersonaContextProvider>
  </TestProviders>
)

test.each([
  ['https://rent.example', [rentPay]],
  ['', []],
])('the dashboard shows each stored widget that has something to show, once; rent portal: "%s"', async (url, rent) => {
  const platform = await enterHome(residents.ana, units.everything)
  platform.addFault({ on: 'GET /v3/units', change: { 'records.0.group.rent_pay_url': url } })
  const ofALaterApp = { category: 'community', type: 'garden' }
  // `getWidgetId` gives undefined for this one, `Number` turns that into `NaN`, and no card has
  // such an id.
  const broken = { ...device(LOCK), data: null }
  const stored = [
    rentPay,
    security,
    ofALaterApp,
    device(LIGHT),
    device(THERMOSTAT),
    broken,
    device(LOCK),
    device(NONE),
    camera(DOORBELL),
    camera(NONE),
    device(LIGHT),
  ]
  const layout = { version: 3, last_updated: '', dashboard: { primaryWidgets: [], scenes: [], widgets: stored } }
  const { result } = renderHook(() => useDrawnWidgets(layout as UserPreferences), { wrapper: InUnit })
  await waitFor(() => {
    // While devices or cameras are unread their widgets are let through, so the result only counts
    // once nothing is being fetched.
    expect(client.isFetching()).toBe(0)
    expect(result.current).toEqual([
      ...rent,
      security,
      device(LIGHT),
      device(THERMOSTAT),
      device(LOCK),
      camera(DOORBELL),
    ])
  })
})
