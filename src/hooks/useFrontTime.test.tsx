import { createStaticNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { useFrontTime } from './useFrontTime'

const Time = () => <Text>{new Date(useFrontTime()).toISOString()}</Text>
const Navigation = createStaticNavigation(createNativeStackNavigator({ screens: { Time } }))

test('a screen that stays in front for hours knows what time it is', () => {
  jest.useFakeTimers({ now: new Date('2026-03-04T09:00:00Z') })
  render(<Navigation />)
  act(() => jest.advanceTimersByTime(5 * 3_600_000))
  expect(screen.getByText('2026-03-04T14:00:00.000Z')).toBeTruthy()
})
