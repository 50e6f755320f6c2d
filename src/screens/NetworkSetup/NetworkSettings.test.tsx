import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator } from '../../components/navigation'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { hubWifiApi } from './api'
import { NetworkSettings } from './NetworkSettings'

const { Navigator, Screen } = createStackNavigator()

test('two taps on the answer that the hub may leave its cable start one search', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  platform.setHub({ unit_id: units.everything, connection: 'ethernet' })
  const startScan = jest.spyOn(hubWifiApi, 'startScan').mockReturnValue(new Promise(() => undefined))
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Navigator>
            <Screen name="NetworkSetup" component={NetworkSettings} />
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  await settled()
  fireEvent.press(screen.getByRole('button', { name: 'WiFi' }))
  const answer = screen.getByRole('button', { name: 'OK' })
  act(() => {
    fireEvent.press(answer)
    fireEvent.press(answer)
  })
  await waitFor(() => expect(startScan).toHaveBeenCalledTimes(1))
})
