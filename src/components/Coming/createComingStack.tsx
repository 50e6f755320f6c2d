import { useTheme } from '@habitra/native-ui'
import { NavigationHeader } from '../NavigationHeader'
import { createStackNavigator, getStackOptions } from '../navigation'
import { Coming } from './Coming'

/** The stack of a tab that is still to be built, with the header that its first screen will have. */
export function createComingStack(route: string, getTitle: () => string) {
  const Stack = createStackNavigator()
  return function ComingStack() {
    const theme = useTheme()
    return (
      <Stack.Navigator screenOptions={getStackOptions(theme)}>
        <Stack.Screen
          name={route}
          component={Coming}
          options={{ title: getTitle(), header: (props) => <NavigationHeader {...props} /> }}
        />
      </Stack.Navigator>
    )
  }
}
