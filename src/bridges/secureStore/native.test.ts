import { AppState } from 'react-native'
import type * as phoneBridge from './index.native'

const mockAsk = jest.fn(async () => ({ username: 'ben', password: 'secret' }))
jest.mock('react-native-keychain', () => ({ ACCESS_CONTROL: {}, ACCESSIBLE: {}, getInternetCredentials: mockAsk }))

test('whoever has left the app is asked for face or finger on the return; what opens by itself opens meanwhile', async () => {
  AppState.currentState = 'background'
  const follow = jest.spyOn(AppState, 'addEventListener')
  const { secureStore } = jest.requireActual<typeof phoneBridge>('./index.native')
  expect(await secureStore.getItem('api')).toBeTruthy()

  const signIn = secureStore.getItem('login', { biometricPrompt: 'Authenticate' })
  await new Promise(setImmediate)
  expect(mockAsk).toHaveBeenCalledTimes(1)
  follow.mock.lastCall?.[1]('active')
  expect(await signIn).toEqual({ username: 'ben', password: 'secret' })
})
