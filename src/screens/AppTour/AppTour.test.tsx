/*
 * Runs the tour against fake bridges, from the stored progress to the way out. Sections are first
 * marked as seen through the hook, then the tour is opened above a home screen and ended with its
 * button. The store and the navigation container are looked at directly, since both outlive the
 * tour's screens.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { resetBridges } from '../../bridges/fakes'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { AccessRules, AccessTypes, getPersona, PersonaContext } from '../../hooks/persona'
import { client } from '../../utils/queryClient'
import { TestProviders } from '../../utils/testProviders'
import { AppTourStack, useSetTourItemViewed, type TourSection } from '.'

const { Navigator, Screen } = createStackNavigator<Pick<RouteParams, 'TabNavigator' | 'AppTour'>>()
const container = createNavigationContainerRef()

beforeEach(resetBridges)
// The query client is shared by the module, so progress read in one test would otherwise still be
// cached in the next.
afterEach(() => client.clear())

/** A unit of which nothing is known but that it has no access: only the sections that every unit has are left. */
const persona = {
  ...getPersona({}),
  accessTypes: [AccessTypes.NoSmartLock],
  accessRules: [AccessRules.NoGuestPassCreation],
}

/**
 * Starts with two routes, the tour on top, so that there is a screen to return to when it ends.
 */
const openTour = () =>
  render(
    <NavigationContainer
      ref={container}
      initialState={{ routes: [{ name: 'TabNavigator' }, { name: 'AppTour', params: { source: 'newLook' } }] }}
    >
      <PlatformProvider>
        <TestProviders>
          <PersonaContext value={persona}>
            <Navigator>
              <Screen name="TabNavigator">{() => <Text>Home</Text>}</Screen>
              <Screen name="AppTour" component={AppTourStack} />
            </Navigator>
          </PersonaContext>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
/**
 * The async `act` lets promises that the press has started settle before the test goes on.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })))

test('the tour shows what the unit has, and ends when all of it was seen', async () => {
  const { result } = renderHook(useSetTourItemViewed, { wrapper: TestProviders })
  const see = (section: TourSection) => result.current.mutateAsync(section)
  // Marked at the same time, on purpose: the expectation below fails if one write overwrites
  // another.
  await act(() => Promise.all([see('Dashboard'), see('Privacy'), see('Help')]))
  const unseen = { SmartHome: false, Access: false, Community: false }
  const stored = JSON.parse(keyValueStore.state.entries.get('tourItemsViewed') ?? '')
  expect(stored).toEqual({ Dashboard: true, Privacy: true, Help: true, ...unseen })

  openTour()
  await waitFor(() => screen.getByRole('button', { name: 'Done' }))
  // Three cards, for Dashboard, Privacy and Help, and the button that ends the tour.
  expect(screen.getAllByRole('button')).toHaveLength(4)
  await press('Done')
  // Finishing is asynchronous, so the route changes some time after the press.
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('TabNavigator'))
  expect(keyValueStore.state.entries.get('onboarded')).toBe('true')
  expect(keyValueStore.state.entries.get('tourDismissed')).toBe('true')
})
