import { useTheme } from '@habitra/native-ui'
import { StatusBar } from 'react-native'

/** Screens draw under the phone's status bar, whose texts follow the theme. */
export default function ThemedStatusBar() {
  const { isDarkMode } = useTheme()
  return <StatusBar barStyle={isDarkMode ? 'light-content' : 'dark-content'} />
}
