import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { currentCode, residents, type Platform } from '../../../local-platform'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { secureStore } from '../../bridges/secureStore/fake'
import { PlatformProvider } from '../../components/AppRoot'
import { DialogContextProvider } from '../../components/DialogQueue'
import { createStackNavigator, type RegistrationRoutes } from '../../components/navigation'
import { getDeepLink, setDeepLink } from '../../hooks/links'
import { startTestPlatform } from '../../utils/http/testPlatform'
import { client } from '../../utils/queryClient'
import { keychainKeys } from '../../utils/storage'
import { TestProviders } from '../../utils/testProviders'
import { Preferences } from './Preferences'

const store = getDefaultStore()
const link = { url: 'https://links.habitra.example?region=us&token=welcome' }
let platform: Platform

beforeAll(async () => {
  platform = await startTestPlatform()
})
beforeEach(() => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation()
  resetBridges()
  client.clear()
  store.set(AuthAtom, 'UNAUTHENTICATED')
  setDeepLink(link)
})

const { Navigator, Screen } = createStackNavigator<RegistrationRoutes>()
const open = ({ email, password }: { email: string; password: string }) =>
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <DialogContextProvider>
            <Navigator>
              <Screen name="Preferences" component={Preferences} initialParams={{ email, password }} />
            </Navigator>
          </DialogContextProvider>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
const pressNext = async () => {
  const next = await screen.findByRole('button', { name: 'Next' })
  await act(async () => fireEvent.press(next))
}
const isSignedIn = () => store.get(AuthAtom) === 'AUTHENTICATED'

test('an account with two factors asks for its code here, too; the sign-in is saved without another question', async () => {
  secureStore.state.biometryType = 'TouchID'
  open(residents.chloe)
  await screen.findByText('Enable Touch ID')
  await pressNext()
  fireEvent.changeText(await screen.findByLabelText(/6-digit/), currentCode(residents.chloe.secret))
  await waitFor(() => expect(isSignedIn()).toBe(true))
  await waitFor(() => expect(keyValueStore.state.entries.get('onboarded')).toBe('false'))
  expect(secureStore.state.entries.get(keychainKeys.login())?.username).toBe(residents.chloe.email)
  expect(getDeepLink()?.url).toBeNull()
})

test.each([
  ['a failure that can pass leaves the screen open', 500, link.url],
  ['after a refusal the sign-in screens say why', 401, null],
])('%s', async (_why, status, url) => {
  platform.addFault({ on: 'POST /v1/sessions', status, times: 1 })
  open(residents.ben)
  await pressNext()
  await screen.findByText('Error logging in')
  expect(getDeepLink()?.url).toBe(url)
  expect(isSignedIn()).toBe(false)
})
