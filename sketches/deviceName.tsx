/*
 * Puts the app's own device name screen into a small stack above a home screen with one button.
 * Pressing it signs a seeded resident in and then opens the editor, so that saving and going back
 * work as in a real navigation.
 */
import { Button, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { residents } from '../local-platform/seed/accounts'
import { createStackNavigator, getStackOptions, type RouteParams } from '../src/components/navigation'
import DeviceName from '../src/screens/DeviceName'
import { login } from '../src/utils/credentials'

const Stack = createStackNavigator<RouteParams>()

/** The editor of a device's name, opened from a screen below as a menu would. */
export default function DeviceNames() {
  const theme = useTheme()
  return (
    <Stack.Navigator screenOptions={getStackOptions(theme)}>
      <Stack.Screen name="Root" component={Home} options={{ title: 'Home' }} />
      <Stack.Screen name="DeviceName" component={DeviceName} options={{ title: 'Device Name' }} />
    </Stack.Navigator>
  )
}

function Home() {
  const { navigate } = useNavigation()
  // The login is awaited first, because the editor's requests need a signed-in resident. If it
  // fails, the editor does not open.
  const open = async () => {
    await login(residents.ben)
    navigate('DeviceName', { id: 2001, title: 'Front Door' })
  }
  return (
    <View style={{ padding: 16 }}>
      <Button onPress={open}>Rename Front Door</Button>
    </View>
  )
}
