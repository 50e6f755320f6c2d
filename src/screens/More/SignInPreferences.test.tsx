import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents } from '../../../local-platform'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { secureStore } from '../../bridges/secureStore/fake'
import { client } from '../../utils/queryClient'
import { getLoginCredentials, setLoginCredentials } from '../../utils/savedSignIn'
import { TestProviders } from '../../utils/testProviders'
import SignInPreferences from './SignInPreferences'

beforeEach(async () => {
  resetBridges()
  secureStore.state.biometryType = 'FaceID'
  keyValueStore.state.entries.set('biometric', 'true')
  await setLoginCredentials(residents.ben)
})
afterEach(() => client.clear())

async function turnOff() {
  render(<SignInPreferences />, { wrapper: TestProviders })
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Face ID Sign In', checked: true }))
}

test('once the face no longer signs in, the phone has no sign-in left, and nothing else has changed', async () => {
  await turnOff()
  await screen.findByRole('checkbox', { name: 'Face ID Sign In', checked: false })
  expect(await getLoginCredentials()).toBe(false)
  expect([...keyValueStore.state.entries]).toEqual([['biometric', 'false']])
})

test('while the phone keeps the sign-in, the switch stays on and an error is told', async () => {
  secureStore.state.failure = new Error('locked')
  await turnOff()
  await screen.findByText('An error occurred')
  await waitFor(() => expect(screen.getByRole('checkbox', { name: 'Face ID Sign In' })).toBeChecked())
  expect(keyValueStore.state.entries.get('biometric')).toBe('true')
})
