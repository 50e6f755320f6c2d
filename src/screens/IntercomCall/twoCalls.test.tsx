import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { useAtomValue } from 'jotai'
import { DeviceEventEmitter, NativeModules, View } from 'react-native'
import { residents, units } from '../../../local-platform'
import { openRoomAtom } from '../../app/store/atoms/openRoom'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { IntercomCall } from './IntercomCall'

jest.mock('react-native-permissions', () => ({ check: async () => 'granted', request: async () => 'granted' }))
jest.mock('../../bridges/videoRoom', () => jest.requireActual('../../bridges/videoRoom/PhoneRoom'))
/** The library as iPhones have it: one module for all views, with one room. */
jest.mock('@twilio/video-react-native-sdk', () => {
  const noticed = { connect: jest.fn(), disconnect: jest.fn(), changeListenerStatus: jest.fn() }
  const get = (_: object, call: string) => Reflect.get(noticed, call) ?? (() => undefined)
  const module = new Proxy({}, { get })
  Object.defineProperty(jest.requireActual('react-native').NativeModules, 'TWVideoModule', { value: module })
  return { TwilioVideo: jest.requireActual('@twilio/video-react-native-sdk/src/TwilioVideo.ios').default }
})
const { connect, disconnect, changeListenerStatus }: Record<string, jest.Mock> = NativeModules.TWVideoModule

/** Reaches every view that is there, and none once the last one to go has switched the events off. */
const raise = (event: string, news: object = {}) =>
  act(async () => {
    if (changeListenerStatus?.mock.lastCall?.[0]) DeviceEventEmitter.emit(event, news)
  })

const { Navigator, Screen } = createStackNavigator<RouteParams>()
const OpenRoom = () => useAtomValue(openRoomAtom)

test('on an iPhone a visitor who rings while another screen covers a call is put through once that call has ended', async () => {
  await enterHome(residents.ana, units.everything)
  const navigation = createNavigationContainerRef<RouteParams>()
  const first = { name: 'IntercomCall', params: { token: 'first', roomName: 'door' } } as const
  render(
    <TestProviders>
      <NavigationContainer
        ref={navigation}
        initialState={{ routes: [{ name: 'TabNavigator' }, first, { name: 'Inbox' }] }}
      >
        <Navigator>
          <Screen name="TabNavigator" component={View} />
          <Screen name="Inbox" component={View} />
          <Screen name="IntercomCall" component={IntercomCall} />
        </Navigator>
      </NavigationContainer>
      <OpenRoom />
    </TestProviders>,
  )
  const getTokens = () => connect?.mock.calls.map(([token]) => token)
  const getScreens = () => navigation.getRootState()?.routes.map(({ name }) => name)
  await waitFor(() => expect(getTokens()).toEqual(['first']))
  await raise('roomDidConnect', { participants: [{}, {}] })

  await act(async () => navigation.dispatch(StackActions.push('IntercomCall', { token: 'second', roomName: 'gate' })))
  expect(disconnect).toHaveBeenCalledTimes(1)
  expect(getTokens()).toEqual(['first'])
  await raise('roomDidDisconnect')
  expect(getTokens()).toEqual(['first', 'second'])
  await raise('roomDidConnect', { participants: [{}, {}] })
  expect(screen.getAllByText('Hold to Unlock', { includeHiddenElements: true })).toHaveLength(1)

  await raise('roomParticipantDidDisconnect')
  expect(getScreens()).toEqual(['TabNavigator', 'IntercomCall', 'Inbox'])
  act(() => navigation.goBack())
  expect(getScreens()).toEqual(['TabNavigator'])
  expect(screen.queryByText('Error connecting to call')).toBeNull()
  await settled()
})
