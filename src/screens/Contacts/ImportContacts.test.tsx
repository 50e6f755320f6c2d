import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { addressBook } from '../../bridges/addressBook/fake'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator } from '../../components/navigation'
import { getContacts, setContacts } from '../../utils/contacts'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { ImportContacts } from './ImportContacts'

const { Navigator, Screen } = createStackNavigator()

test('a number that is added to the address book meanwhile is imported with its contact', async () => {
  await enterHome(residents.ana, units.everything)
  const mia = { id: '1', displayName: 'Mia', givenName: 'Mia', familyName: '', phoneNumbers: [], emailAddresses: [] }
  addressBook.state.contacts = [mia]
  await setContacts([mia])
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Contacts' }, { name: 'ImportContacts' }] }}>
      <PlatformProvider>
        <TestProviders>
          <Navigator>
            <Screen name="Contacts">{() => null}</Screen>
            <Screen name="ImportContacts" component={ImportContacts} />
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  await screen.findByRole('checkbox', { name: 'Mia' })
  const phoneNumbers = [{ label: 'mobile', number: '555 0100' }]
  addressBook.state.contacts = [{ ...mia, phoneNumbers }]
  act(() => client.getQueryCache().onFocus())
  await waitFor(() => expect(client.getQueryData(['phoneContacts'])).toEqual([{ ...mia, phoneNumbers }]))
  fireEvent.press(screen.getByRole('button', { name: 'Done' }))
  await waitFor(async () => expect(await getContacts()).toEqual([{ ...mia, phoneNumbers }]))
})
