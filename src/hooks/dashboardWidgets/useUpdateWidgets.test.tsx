/*
 * Runs the widget hook against the local platform and follows the cached preferences through edits
 * that succeed, come too early or fail. The tests' steps build on one another: the failing
 * removals need the two widgets that were added before them.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { useUserPreferences } from '../userPreferences'
import { dashboardAmenitiesWidget, dashboardRentPayWidget, useUpdateWidgets } from '.'

let platform: Platform

beforeAll(async () => {
  jest.spyOn(console, 'info').mockImplementation()
  platform = await enterHome(residents.ben, units.everything)
})

test('two edits from one drawing both stay, and one that comes too early or is not taken says so', async () => {
  const { result } = renderHook(
    () => {
      const { widgets, primaryWidgets: placed } = useUserPreferences().data?.dashboard ?? {}
      return { ...useUpdateWidgets(), widgets, placed }
    },
    { wrapper: TestProviders },
  )
  // The preferences haven't been read yet, so the cache holds none and the edit is refused with a
  // banner.
  act(() => result.current.add(dashboardRentPayWidget))
  expect(screen.getByText('Failed to add. Please try again.')).toBeTruthy()
  await waitFor(() => expect(result.current.widgets).toEqual([]))
  const onDone = jest.fn()
  // Both calls use the functions of one drawing. The second keeps the first one's widget only
  // because the list is taken from the cache at the time of the call.
  act(() => {
    result.current.add(dashboardRentPayWidget, onDone)
    result.current.add(dashboardAmenitiesWidget)
  })
  await settled()
  expect(result.current.widgets).toEqual([dashboardRentPayWidget, dashboardAmenitiesWidget])
  expect(onDone).toHaveBeenCalledTimes(1)
  // Nothing is left for the dashboard to note in a request of its own.
  expect(result.current.placed).toEqual(['community - rent_pay', 'community - amenities'])

  const expectToFail = async () => {
    act(() => result.current.remove(dashboardRentPayWidget, onDone))
    expect(await screen.findByText('Failed to remove. Please try again.')).toBeTruthy()
    await settled()
    // A removal that failed leaves both widgets where they were.
    expect(result.current.widgets).toEqual([dashboardRentPayWidget, dashboardAmenitiesWidget])
    // Closes the banner, so that the next round can't pass by finding the old one.
    fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }))
  }
  // The two rounds fail in different places: first a write to the phone's store is rejected once,
  // then the platform answers the request with 403.
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The phone is full'))
  await expectToFail()
  jest.spyOn(console, 'warn').mockImplementation()
  platform.addFault({ on: 'PATCH /v2/units/*/resident-preferences', status: 403 })
  await expectToFail()
  // Still the one call from the first add: neither failed removal has called it.
  expect(onDone).toHaveBeenCalledTimes(1)
})
