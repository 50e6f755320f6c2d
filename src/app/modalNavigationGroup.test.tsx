import { NavigationContainer } from '@react-navigation/native'
import { render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { TestProviders } from '../utils/testProviders'
import { modalNavigationGroup } from './modalNavigationGroup'
import { RootStackNavigator } from './RootStackNavigator'

const camera = { name: 'RingDeviceActivityFeed', params: { id: 61 } } as const
const recording = { name: 'RingRecording', params: { activityId: 1 } } as const

test.each([
  ['lies above the page of its camera, which is a modal', [camera, recording], 'modal'],
  ['is a card above the tabs', [recording], 'push'],
])('on a phone a recording %s', (_how, opened, presentation) => {
  // The screens themselves load on, unawaited.
  jest.spyOn(console, 'error').mockImplementation()
  render(
    <TestProviders>
      <NavigationContainer initialState={{ routes: [{ name: 'TabNavigator' }, ...opened] }}>
        <RootStackNavigator.Navigator>
          <RootStackNavigator.Screen name="TabNavigator" component={View} />
          {modalNavigationGroup({ sabbathMode: false, unitId: 204 })}
        </RootStackNavigator.Navigator>
      </NavigationContainer>
    </TestProviders>,
  )
  const screens = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNSScreen')
  expect(screens.at(-1)?.props.stackPresentation).toBe(presentation)
})
