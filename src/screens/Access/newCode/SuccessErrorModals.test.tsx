/*
 * Renders the failure dialog in a real navigator, which useIsFocused needs, and checks that two
 * quick presses on its retry button lead to one call.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { PlatformProvider } from '../../../components/AppRoot'
import { createStackNavigator } from '../../../components/navigation'
import { TestProviders } from '../../../utils/testProviders'
import { SuccessErrorModals } from './SuccessErrorModals'

const { Navigator, Screen } = createStackNavigator()

test('a second press that comes before the dialog has gone asks for no second code', () => {
  // This promise never settles, so the first try is still under way when the second press arrives.
  const onTryAgain = jest.fn(() => new Promise(() => undefined))
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <Navigator>
            <Screen name="Waiting">
              {() => (
                <SuccessErrorModals stage="Failed" codes={[]} refusal="" onTryAgain={onTryAgain} onLeave={jest.fn()} />
              )}
            </Screen>
          </Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  const button = screen.getByRole('button', { name: 'TRY AGAIN' })
  // One act around both presses holds back the render, so the second hits the button while it is
  // still there.
  act(() => {
    fireEvent.press(button)
    fireEvent.press(button)
  })
  expect(onTryAgain).toHaveBeenCalledTimes(1)
})
