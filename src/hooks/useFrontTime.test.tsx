import { createStaticNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { appState } from '../bridges/appState/fake'
import { useFrontTime } from './useFrontTime'

const Time = () => <Text>{new Date(useFrontTime()).toISOString()}</Text>
const Navigation = createStaticNavigation(createNativeStackNavigator({ screens: { Time } }))

test('whoever comes back to the app hours later finds the screen at the time that it is', () => {
  jest.useFakeTimers({ now: new Date('2026-03-04T09:00:00Z') })
  render(<Navigation />)
  jest.setSystemTime(new Date('2026-03-04T14:00:00Z'))
  act(() => appState.changes.raise('active'))
  expect(screen.getByText('2026-03-04T14:00:00.000Z')).toBeTruthy()
})
