/*
 * Checks that a half-filled report outlives the disappearance of its device. The form is filled
 * in, the device is cut out of the platform's answer and then put back, with the device list read
 * again after each change. It leans on the form staying mounted while its contents are swapped.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, type DeviceReportRoutes } from '../../components/navigation'
import { devicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { ReportDeviceIssue } from './ReportDeviceIssue'

const LOCK = 2001
const Stack = createStackNavigator<DeviceReportRoutes>()

test('what was ticked and written is still there when the device is back in the home', async () => {
  const platform = await enterHome(residents.ana, units.everything)
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen name="ReportDeviceIssue" component={ReportDeviceIssue} initialParams={{ deviceId: LOCK }} />
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Other' }))
  // The details field is disabled until something is ticked, and text typed into it before that
  // would be lost.
  await waitFor(() => expect(screen.getByRole('checkbox', { name: 'Other' })).toBeChecked())
  fireEvent.changeText(screen.getByLabelText(/Share more details/), 'It beeps')

  const readDevices = () => act(() => client.invalidateQueries({ queryKey: devicesQueryKey }))
  // Takes the first record out of the answer, so the lock has to be the first device of this unit.
  platform.addFault({ on: 'GET /v3/units/*/devices', remove: ['records.0'] })
  await readDevices()
  await screen.findByText('This device is no longer in your home')
  // Here the words are plain text on the message screen; further down they are looked for as the
  // value of the input.
  expect(screen.getByText('It beeps')).toBeTruthy()
  platform.clearFaults()
  await readDevices()
  expect(await screen.findByRole('checkbox', { name: 'Other' })).toBeChecked()
  expect(screen.getByDisplayValue('It beeps')).toBeTruthy()
})
