import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { View } from 'react-native'
import { residents, units } from '../../../local-platform'
import { appState } from '../../bridges/appState/fake'
import { microphonePermission, permissions } from '../../bridges/permissions/fake'
import { state } from '../../bridges/videoRoom/fake'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { IntercomCall } from './IntercomCall'

const { Navigator, Screen } = createStackNavigator<RouteParams>()

async function answer(answered = Promise.resolve()) {
  await enterHome(residents.ana, units.everything)
  state.answered = answered
  const call = { name: 'IntercomCall', params: { token: 'key', roomName: 'door' } } as const
  render(
    <TestProviders>
      <NavigationContainer initialState={{ routes: [{ name: 'TabNavigator' }, { name: 'Inbox' }, call] }}>
        <Navigator>
          <Screen name="TabNavigator" component={View} />
          <Screen name="Inbox">{() => <View aria-label="What was open before" />}</Screen>
          <Screen name="IntercomCall" component={IntercomCall} />
        </Navigator>
      </NavigationContainer>
    </TestProviders>,
  )
}

test.each([
  ['the resident hangs up', () => fireEvent.press(screen.getByRole('button', { name: 'Hang up' }))],
  ['the visitor leaves', () => state.events?.onParticipantLeft()],
])('when %s, the room that closes after that is no error and closes no other screen', async (_who, end) => {
  await answer()
  act(() => state.events?.onConnected(2))
  const { events } = state
  act(end)
  expect(state.isConnected).toBe(false)
  act(() => events?.onDisconnected(undefined))
  expect(screen.queryByText('Error connecting to call')).toBeNull()
  expect(screen.getByLabelText('What was open before')).toBeTruthy()
})

test('a phone that nobody touches during a call stays on, and goes to sleep again after it', async () => {
  await answer()
  expect(screen.queryByTestId('stays on')).toBeNull()
  act(() => state.events?.onConnected(2))
  expect(screen.getByTestId('stays on')).toBeTruthy()
  act(() => state.events?.onParticipantLeft())
  expect(screen.queryByTestId('stays on')).toBeNull()
})

test('a resident whom nobody hears, since an iPhone keeps the microphone from the app, is told so', async () => {
  await answer()
  permissions.state.statuses = { [microphonePermission]: 'blocked' }
  act(() => state.events?.onConnected(2))
  await screen.findByText(/^The visitor cannot hear you/)
})

test('whoever leaves the app is not heard at the door until they are back', async () => {
  await answer()
  act(() => state.events?.onConnected(2))
  expect(state.isMicrophoneOn).toBe(true)
  act(() => appState.changes.raise('background'))
  expect(state.isMicrophoneOn).toBe(false)
  act(() => appState.changes.raise('active'))
  expect(state.isMicrophoneOn).toBe(true)
})

test('the door is not offered while the line is broken, since it would open later', async () => {
  await answer()
  act(() => state.events?.onConnected(2))
  const unlock = () => screen.queryByRole('button', { name: 'Hold to Unlock' })
  expect(unlock()).toBeTruthy()
  act(() => state.events?.onLineChange(false))
  expect(unlock()).toBeNull()
  act(() => state.events?.onLineChange(true))
  expect(unlock()).toBeTruthy()
})

test('a screen reader says whether the microphone is silenced', async () => {
  await answer()
  act(() => state.events?.onConnected(2))
  const isMuted = () => screen.getByRole('button', { name: 'Mute microphone' }).props.accessibilityState.checked
  expect(isMuted()).toBe(false)
  fireEvent.press(screen.getByRole('button', { name: 'Mute microphone' }))
  await waitFor(() => expect(isMuted()).toBe(true))
})

test('a call that has not come about half a minute after the answer about the microphone says so and ends', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
  let allow: () => void = () => undefined
  await answer(new Promise<void>((resolve) => (allow = resolve)))
  act(() => jest.advanceTimersByTime(60_000))
  await act(async () => allow())
  act(() => jest.advanceTimersByTime(29_000))
  expect(screen.queryByText('Error connecting to call')).toBeNull()
  act(() => jest.advanceTimersByTime(1_000))
  expect(screen.getByText('Error connecting to call')).toBeTruthy()
  expect(state.isConnected).toBe(false)
  expect(screen.getByLabelText('What was open before')).toBeTruthy()
})
