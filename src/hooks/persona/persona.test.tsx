import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { residents, units, type Platform } from '../../../local-platform'
import { devicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { setCurrentUnit } from '../../utils/units'
import { useUnitDevice } from '../devices'
import {
  PersonaContextProvider,
  useHasAnyAccess,
  useHasAnyDevice,
  useHasPinAccess,
  useHasRing,
  useHubIsOnline,
  useIsPersonaLoaded,
  useUnitHasServiceRequests,
} from '.'

const LOCK = 2001
let platform: Platform

beforeAll(async () => {
  platform = await enterHome(residents.ana)
})

const InUnit = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <PersonaContextProvider>{children}</PersonaContextProvider>
  </TestProviders>
)

test('the persona follows the unit, and a door that is locked draws nobody again', async () => {
  let drawings = 0
  const { result } = renderHook(
    () => {
      drawings += 1
      return {
        isLoaded: useIsPersonaLoaded(),
        hasAccess: useHasAnyAccess(),
        hasPin: useHasPinAccess(),
        hasDevice: useHasAnyDevice(),
        hasRing: useHasRing(),
        hasRequests: useUnitHasServiceRequests(),
        isOnline: useHubIsOnline(),
      }
    },
    { wrapper: InUnit },
  )
  expect(result.current).toMatchObject({ isLoaded: false, hasAccess: false, hasDevice: false })

  const everything = {
    hasAccess: true,
    hasPin: true,
    hasDevice: true,
    hasRing: true,
    hasRequests: true,
    isOnline: true,
  }
  await act(() => setCurrentUnit({ unitId: units.everything, hubId: 5204 }))
  await waitFor(() => expect(result.current).toEqual({ isLoaded: true, ...everything }))

  const card = renderHook(() => useUnitDevice(LOCK).data?.attributes?.[0]?.last_read_state, { wrapper: TestProviders })
  // The last of the persona's reads may still draw once.
  await settled()
  const before = drawings
  platform.changeAtDevice({ id: LOCK, attributes: [{ name: 'locked', state: 'false' }] })
  await act(() => client.invalidateQueries({ queryKey: devicesQueryKey }))
  await waitFor(() => expect(card.result.current).toBe('false'))
  expect(drawings).toBe(before)

  await act(() => setCurrentUnit({ unitId: units.plain }))
  const nothing = Object.fromEntries(Object.keys(everything).map((capability) => [capability, false]))
  await waitFor(() => expect(result.current).toEqual({ isLoaded: true, ...nothing }))
})
