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
import { Contacts } from './Contacts'
import { ImportContacts } from './ImportContacts'

const { Navigator, Screen } = createStackNavigator()

test('a number that is added meanwhile is imported with its contact, who is chosen anew', async () => {
  jest.spyOn(console, 'error').mockImplementation() // Of the rows' gestures, which Jest can't have.
  await enterHome(residents.ana, units.everything)
  const mia = { id: '1', displayName: 'Mia', givenName: 'Mia', familyName: '', phoneNumbers: [], emailAddresses: [] }
  addressBook.state.contacts = [mia]
  await setContacts([mia])
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Navigator>
            <Screen name="Contacts" component={Contacts} />
            <Screen name="ImportContacts" component={ImportContacts} />
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  fireEvent.press(await screen.findByRole('radio', { name: 'Mia' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Select' }))
  expect(screen.getByRole('radio', { name: 'Mia' })).toBeChecked()
  fireEvent.press(screen.getByRole('button', { name: 'Import Contacts' }))
  await screen.findByRole('checkbox', { name: 'Mia' })
  const phoneNumbers = [{ label: 'mobile', number: '555 0100' }]
  addressBook.state.contacts = [{ ...mia, phoneNumbers }]
  act(() => client.getQueryCache().onFocus())
  await waitFor(() => expect(client.getQueryData(['phoneContacts'])).toEqual([{ ...mia, phoneNumbers }]))
  fireEvent.press(screen.getByRole('button', { name: 'Done' }))
  await waitFor(async () => expect(await getContacts()).toEqual([{ ...mia, phoneNumbers }]))
  await waitFor(() => expect(screen.getByRole('radio', { name: 'Mia' })).not.toBeChecked())
})
