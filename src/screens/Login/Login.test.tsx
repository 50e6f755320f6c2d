import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { residents } from '../../../local-platform'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { secureStore } from '../../bridges/secureStore/fake'
import { PlatformProvider } from '../../components/AppRoot'
import { DialogContextProvider } from '../../components/DialogQueue'
import { createStackNavigator } from '../../components/navigation'
import { getPersona, PersonaContext } from '../../hooks/persona'
import { startTestPlatform } from '../../utils/http/testPlatform'
import { client } from '../../utils/queryClient'
import { keychainKeys } from '../../utils/storage'
import { TestProviders } from '../../utils/testProviders'
import { Login } from '.'

const store = getDefaultStore()
const { ben } = residents

beforeAll(startTestPlatform)
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation()
  resetBridges()
  client.clear()
  store.set(AuthAtom, 'UNAUTHENTICATED')
  secureStore.state.biometryType = 'Fingerprint'
})

const Stack = createStackNavigator()
const open = () =>
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <PersonaContext value={getPersona({})}>
            <DialogContextProvider>
              <Stack.Navigator>
                <Stack.Screen name="Login" component={Login} />
              </Stack.Navigator>
            </DialogContextProvider>
          </PersonaContext>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
const isSignedIn = () => store.get(AuthAtom) === 'AUTHENTICATED'

describe('with a saved sign-in', () => {
  const save = (password: string) => {
    keyValueStore.state.entries.set('biometric', 'true')
    secureStore.state.entries.set(keychainKeys.login(), { username: ben.email, password })
  }

  test('the owner is asked for once, and is signed in without typing', async () => {
    save(ben.password)
    open()
    await waitFor(() => expect(isSignedIn()).toBe(true))
    expect(secureStore.state.prompts).toEqual(['Authenticate'])
  })

  test('an outdated password is told of and stays to be corrected', async () => {
    save('moonflower')
    open()
    await screen.findByText('Please make sure your email and password are correct.')
    expect(screen.getByLabelText('Email', { includeHiddenElements: true }).props.value).toBe(ben.email)
    expect(isSignedIn()).toBe(false)
  })
})

test('who accepts the offer has the sign-in saved', async () => {
  open()
  fireEvent.changeText(await screen.findByLabelText('Email'), ben.email)
  fireEvent.changeText(screen.getByLabelText('Password'), ben.password)
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Sign In' })))
  fireEvent.press(await screen.findByRole('button', { name: 'Enable' }, { timeout: 5000 }))
  await waitFor(() => expect(isSignedIn()).toBe(true))
  expect(secureStore.state.entries.get(keychainKeys.login())?.username).toBe(ben.email)
})
