import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { getDefaultStore } from 'jotai'
import { View } from 'react-native'
import { residents, units } from '../../../local-platform'
import { openRoomAtom } from '../../app/store/atoms/openRoom'
import { createSound, liveCalls } from '../../bridges/liveCall/fake'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { LiveViewScreen } from './LiveViewScreen'

jest.mock('expo-crypto', () => ({ randomUUID: () => '4d7f5a52-90c1-4c0b-9f2e-6a1de3b0c7f4' }))

const { state } = liveCalls
const { Navigator, Screen } = createStackNavigator<RouteParams>()

/** The camera sends its sound. */
function sound() {
  const stream = createSound()
  const [track] = stream.getAudioTracks()
  act(() => track && state.events?.onTrack(track, stream))
  return track
}

test('a live view gives way to a call at the door, and has its sound again once that has closed', async () => {
  await enterHome(residents.ana, units.everything)
  const navigation = createNavigationContainerRef<RouteParams>()
  const routes = [{ name: 'TabNavigator' }, { name: 'LiveView', params: { deviceId: 61 } }]
  render(
    <TestProviders>
      <NavigationContainer ref={navigation} initialState={{ routes }}>
        <Navigator>
          <Screen name="TabNavigator" component={View} />
          <Screen name="LiveView" component={LiveViewScreen} />
          <Screen name="IntercomCall" component={View} />
        </Navigator>
      </NavigationContainer>
    </TestProviders>,
  )
  await waitFor(() => expect(state.isOpen).toBe(true))
  expect(sound()?.enabled).toBe(false)
  fireEvent.press(screen.getByRole('button', { name: 'Speaker' }))

  act(() => {
    getDefaultStore().set(openRoomAtom, 'room')
    navigation.dispatch(StackActions.push('IntercomCall', { token: 'key', roomName: 'door' }))
  })
  expect(state).toMatchObject({ isOpen: false, speakerphone: false })
  act(() => navigation.goBack())
  expect(state.isOpen).toBe(false)
  act(() => getDefaultStore().set(openRoomAtom, null))
  expect(state).toMatchObject({ isOpen: true, speakerphone: true })
  expect(sound()?.enabled).toBe(true)
})
