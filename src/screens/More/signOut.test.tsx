import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { NavigationContainer } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { residents } from '../../../local-platform'
import { secureStore } from '../../bridges/secureStore/fake'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, type HeaderProps } from '../../components/navigation'
import { getAuthState } from '../../utils/authentication'
import { getProfileQueryKey } from '../../utils/profile'
import { client } from '../../utils/queryClient'
import { setLoginCredentials } from '../../utils/savedSignIn'
import { keychainKeys } from '../../utils/storage'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { ChangePassword } from './ChangePassword/ChangePassword'
import { Profile } from './Profile/Profile'

const { Navigator, Screen } = createStackNavigator()
const header = ({ options }: HeaderProps) => options.headerRight?.({})

const open = (component: ComponentType) =>
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Navigator screenOptions={{ header }}>
            <Screen name="Form" component={component} />
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )

test.each([
  ['e-mail address', Profile, { Email: 'whitaker@example.com' }, 'Save changes'],
  [
    'password',
    ChangePassword,
    { 'Current Password': 'sunflower', 'New Password': 'Sun-flower1', 'Confirm New Password': 'Sun-flower1' },
    'Submit change password request',
  ],
] as const)('with a new %s the phone forgets the saved sign-in and signs out', async (_what, form, fields, submit) => {
  await enterHome(residents.ben)
  await setLoginCredentials(residents.ben)
  open(form)
  await waitFor(() => expect(client.getQueryData(getProfileQueryKey())).toBeDefined())
  for (const [label, text] of Object.entries(fields)) fireEvent.changeText(await screen.findByLabelText(label), text)
  await act(async () => fireEvent.press(screen.getByRole('button', { name: submit })))
  await waitFor(() => expect(getAuthState()).not.toBe('AUTHENTICATED'))
  expect(secureStore.state.entries.has(keychainKeys.login())).toBe(false)
})
