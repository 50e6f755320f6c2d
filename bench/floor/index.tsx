/*
 * The least that an app on this toolkit can be: navigation, motion and one screen with one button and one field. What it costs
 * to open is the floor that the figures are measured against.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { registerRootComponent } from 'expo'
import { useState } from 'react'
// eslint-disable-next-line no-restricted-imports -- The floor has nothing of the kits.
import { Pressable, Text, TextInput } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'

const Stack = createNativeStackNavigator()

function Screen() {
  const [pressed, setPressed] = useState(false)
  const [name, setName] = useState('')
  return (
    <Animated.View entering={FadeIn}>
      <Pressable role="button" onPress={() => setPressed(true)}>
        <Text>{pressed ? 'Pressed' : 'Press'}</Text>
      </Pressable>
      <TextInput role="searchbox" aria-label="Name" value={name} onChangeText={setName} />
      <Text>{name.length}</Text>
    </Animated.View>
  )
}

function Floor() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Floor" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  )
}

registerRootComponent(Floor)
