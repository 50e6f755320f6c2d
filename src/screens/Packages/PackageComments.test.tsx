/*
 * Sends a comment from the rendered component to the local platform and follows it through
 * refusal, failure and success. The steps build on each other: the text that the failed try leaves
 * in the field is what the next press sends, and the count of requests runs on to the end.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units } from '../../../local-platform'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { PackageComments } from './PackageComments'
import { PlatformProvider } from '../../components/AppRoot'

const COMMENTS = 'POST /v2/units/*/packages/*/comments'
const Stack = createNativeStackNavigator()

test('a comment is sent once, stands on top, and stays in the field when it could not be sent', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const platform = await enterHome(residents.ana, units.everything)
  const home = platform.world.units.find(({ id }) => id === units.everything)
  const [packageItem] = home?.packages ?? []
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen name="Package">{() => <PackageComments packageItem={packageItem} />}</Stack.Screen>
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  const field = screen.getByLabelText(/Add Comment/)
  const send = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Submit' })))
  const sent = () => platform.received({ on: COMMENTS }).length
  await screen.findByText('Waiting at the front desk until 8 pm.')

  // One character over the limit of 300: the form itself must refuse it, so the platform gets no
  // request.
  fireEvent.changeText(field, 'x'.repeat(301))
  await send()
  expect(await screen.findByText(/Comment must be at most 300 characters/)).toBeTruthy()
  expect(sent()).toBe(0)

  // With times: 1 the fault is spent on the first try, so the second press can succeed with
  // nothing typed anew.
  platform.addFault({ on: COMMENTS, status: 422, times: 1 })
  fireEvent.changeText(field, 'I come at six.')
  await send()
  expect(await screen.findByText('Error sending package comment')).toBeTruthy()
  expect(field.props.value).toBe('I come at six.')

  await send()
  await waitFor(() => expect(field.props.value).toBe(''))
  expect(screen.queryByText('Error sending package comment')).toBeNull()
  expect(screen.getAllByText(/at six|until 8/).map(({ props }) => props.children)).toEqual([
    'I come at six.',
    'Waiting at the front desk until 8 pm.',
  ])
  // The failed try counts too: one request answered with 422 and one that went through, none for
  // the 301 characters.
  expect(sent()).toBe(2)
})
