import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { Platform, Text } from 'react-native'
import { enableFreeze } from 'react-native-screens'
import { residents, units } from '../../local-platform'
import { keyValueStore } from '../bridges/keyValueStore'
import { restart as phone } from '../bridges/restart/fake'
import { PlatformProvider } from '../components/AppRoot'
import { DialogContextProvider, useDialog } from '../components/DialogQueue'
import { restart } from '../utils/restart'
import { enterHome, settled } from '../utils/testHome'
import { TestProviders } from '../utils/testProviders'
import { setCurrentUnit, useUnitId } from '../utils/units'
import { SignedInStack } from './SignedInStack'
import { isSignInUnkeptAtom } from './store/atoms/authentication'

function MockTabs() {
  const { confirm } = useDialog()
  return <Text onPress={() => confirm({ title: 'Disable away mode?' })}>Tabs of {useUnitId()}</Text>
}
jest.mock('./TabNavigator', () => ({ TabNavigator: () => <MockTabs /> }))

// As in the app.
enableFreeze()

async function openHome() {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation()
  await enterHome(residents.ana, units.everything)
  await keyValueStore.setItem('onboarded', 'true')
  const navigation = createNavigationContainerRef()
  render(
    <TestProviders>
      <NavigationContainer ref={navigation}>
        <PlatformProvider>
          <DialogContextProvider>
            <SignedInStack />
          </DialogContextProvider>
        </PlatformProvider>
      </NavigationContainer>
    </TestProviders>,
  )
  await findTabs(units.everything)
  return navigation
}
const findTabs = (unitId: number) => screen.findByText(`Tabs of ${unitId}`, { includeHiddenElements: true })

test('on a phone the tabs go on to another home also below forms, an alarm and calls that stay open', async () => {
  const navigation = await openHome()
  await act(async () => navigation.navigate('MoreNavigator'))
  await act(async () => navigation.navigate('PackageDetails', { id: 7002 }))
  await act(async () => navigation.navigate('SecurityAlert'))
  await act(async () => navigation.navigate('IntercomCall', { token: 'key', roomName: 'door' }))
  await act(async () => navigation.navigate('LiveView', { deviceId: 61 }))
  await settled()
  await act(() => setCurrentUnit({ unitId: units.plain }))
  await findTabs(units.plain)
  expect(navigation.getRootState()?.routes).toHaveLength(6)
})

test('a question on the dashboard is put away while a notification’s page covers it, and is there again afterwards', async () => {
  const navigation = await openHome()
  fireEvent.press(await findTabs(units.everything))
  await screen.findByText('Disable away mode?')
  await act(async () => navigation.navigate('PackageDetails', { id: 7002 }))
  await waitFor(() => expect(screen.queryByText('Disable away mode?')).toBeNull())
  await act(async () => navigation.goBack())
  expect(await screen.findByText('Disable away mode?')).toBeTruthy()
})

test('an iPhone closes what is open before it restarts the app: a page below another would stay in front of it', async () => {
  const navigation = await openHome()
  await act(async () => navigation.navigate('Inbox'))
  await act(async () => navigation.navigate('MoreNavigator'))
  jest.replaceProperty(Platform, 'OS', 'ios')
  void restart()
  await waitFor(() =>
    expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['PersonaLoadingScreen']),
  )
  expect(phone.state.requests).toBe(0)
  await waitFor(() => expect(phone.state.requests).toBe(1), { timeout: 2000 })
})

test('a resident whose phone has no room for the sign-in hears that it ends with the app', async () => {
  await openHome()
  act(() => getDefaultStore().set(isSignInUnkeptAtom, true))
  expect(await screen.findByText(/no room to keep you signed in/)).toBeTruthy()
  act(() => getDefaultStore().set(isSignInUnkeptAtom, false))
  await waitFor(() => expect(screen.queryByText(/no room/)).toBeNull())
})
