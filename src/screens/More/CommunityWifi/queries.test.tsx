/*
 * Runs the hooks of `./queries` against a simulated platform, whose faults stand for a slow,
 * failing or silent server. Each test enters the home as a resident, renders the hooks with the
 * app's providers, brings in a fault and then changes something. The outcome is read from the
 * cached list, from the platform's own data or from the requests it received.
 */
import { act, renderHook, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { useCurrentUnitListType } from '../../../hooks/units'
import { enterHome, hurry } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { useEnrollMutation, useWifiPasswordMutation } from './queries'

test('a new password shows and is told at once, also while the units can’t be read', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  const { result } = renderHook(
    () => ({ wifi: useCurrentUnitListType()?.group.community_wifi, change: useWifiPasswordMutation().mutate }),
    { wrapper: TestProviders },
  )
  await waitFor(() => expect(result.current.wifi).toBeDefined())
  // Added only after the list has loaded. The read that follows the change then fails, so the
  // password seen at the end comes from the mutation's own edit of the cached list.
  platform.addFault({ on: 'GET /v3/units', status: 500 })
  act(() => result.current.change('Evening Tea 8'))
  await screen.findByText(/^New Password saved/)
  expect(result.current.wifi?.resident_psk).toBe('Evening Tea 8')
})

test('of two new passwords the later one holds, also when the first is slow', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  const { result } = renderHook(useWifiPasswordMutation, { wrapper: TestProviders })
  // Holds up the first PATCH alone. Without the shared mutation scope the second would overtake
  // it, and the first password would be written last.
  platform.addFault({ on: 'PATCH /v1/managed-wifi', delay: 300, times: 1 })
  await act(() =>
    Promise.all(['Evening Tea 8', 'Morning Milk 9'].map((password) => result.current.mutateAsync(password))),
  )
  expect(platform.world.units.map(({ communityWifi }) => communityWifi?.resident_psk)).toContain('Morning Milk 9')
})

test('whoever signs up just after another resident of the home orders nothing twice, nor while nobody can tell', async () => {
  const platform = await enterHome(residents.ben, units.everything)
  const { result } = renderHook(
    () => ({ wifi: useCurrentUnitListType()?.group.community_wifi, enroll: useEnrollMutation().mutateAsync }),
    { wrapper: TestProviders },
  )
  await waitFor(() => expect(result.current.wifi?.enrolled).toBe(false))
  // Changed on the platform alone: the cached list still says that nobody has enrolled.
  platform.world.units.forEach(({ communityWifi }) => communityWifi && (communityWifi.enrolled = true))
  platform.addFault({ on: 'GET /v3/units', noReply: true })
  hurry()
  await act(() => expect(result.current.enroll()).rejects.toThrow())
  platform.clearFaults()
  await act(() => result.current.enroll())
  expect(result.current.wifi?.enrolled).toBe(true)
  // Covers both attempts: the first gave up unread, the second found the enrolment done.
  expect(platform.received({ on: 'PATCH /v1/managed-wifi' })).toEqual([])
})
