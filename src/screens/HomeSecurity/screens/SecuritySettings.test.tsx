import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { residents, units } from '../../../../local-platform'
import { PlatformProvider } from '../../../components/AppRoot'
import { createStackNavigator } from '../../../components/navigation'
import { enterHome } from '../../../utils/testHome'
import { TestProviders } from '../../../utils/testProviders'
import { SecuritySettings } from './SecuritySettings'

const { Navigator, Screen } = createStackNavigator()

test('each sensor says how it is, and there are none only once the home has said so', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  const devices = 'GET /v3/units/*/devices'
  platform.addFault({ on: devices, status: 429 })
  platform.changeAtDevice({ id: 2006, attributes: [{ name: 'contact_broken', state: 'true' }] })
  platform.setDevice({ id: 2007, online: false })
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Navigator>
            <Screen name="SecuritySettings" component={SecuritySettings} />
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  const retry = await screen.findByRole('button', { name: 'Try again' })
  expect(screen.queryByText('No Security Devices Available')).toBeNull()
  platform.clearFaults()
  fireEvent.press(retry)
  expect(await screen.findByText('No Contact')).toBeTruthy()
  expect(screen.getByText('Offline')).toBeTruthy()
  expect(screen.queryByText('Front Door')).toBeNull()
})
