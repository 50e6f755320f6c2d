import { ThemeProvider, Typography } from '@habitra/shared-ui'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { PlatformProvider } from '.'

const { Navigator, Screen } = createNativeStackNavigator()

test('a text that leads to a screen opens it', () => {
  render(
    <NavigationContainer>
      <PlatformProvider>
        <ThemeProvider>
          <Navigator>
            <Screen name="Home">{() => <Typography to="Hub">Open the hub</Typography>}</Screen>
            <Screen name="Hub">{() => <Typography>Online</Typography>}</Screen>
          </Navigator>
        </ThemeProvider>
      </PlatformProvider>
    </NavigationContainer>,
  )
  fireEvent.press(screen.getByRole('link', { name: 'Open the hub' }), { preventDefault: () => {} })
  expect(screen.getByText('Online')).toBeTruthy()
})
