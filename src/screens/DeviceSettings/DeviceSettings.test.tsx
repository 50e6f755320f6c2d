/*
 * Runs the settings screens against a local platform, from the tap on a setting to what the
 * resident is told. The first three tests set the answer to the request against what the hub or
 * the device's record says, and expect the latter to win. They join the socket's channels before
 * opening the screen, as a message from the hub would otherwise find no listener. The others
 * change the thermostat, or what is read of it, and look at what the screen makes of that.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { DialogContextProvider } from '../../components/DialogQueue'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { devicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { emitter, socket } from '../../utils/socket'
import { until } from '../../utils/socket/testSocket'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { DeviceSettingStack } from '.'

const THERMOSTAT = 2002
const unitId = units.everything
const Stack = createStackNavigator<RouteParams>()
/**
 * Lets the tests navigate from outside the tree and read which routes are open.
 */
const container = createNavigationContainerRef<RouteParams>()

// Runs after a failed test, too, so that a connection opened by one test doesn't reach into the
// next.
afterEach(() => emitter.emit('destroy'))

/**
 * The const assertion keeps the screen's name a literal, which the typed navigation asks for.
 */
const paramsOf = (deviceModel: string) =>
  ({ screen: 'DeviceSettings', params: { deviceId: THERMOSTAT, deviceModel } }) as const
const params = paramsOf('TH6320ZW2')

/**
 * Starts with Root below the settings, so there is a screen to go back to when they close.
 */
function openSettings(deviceModel = 'TH6320ZW2') {
  render(
    <NavigationContainer
      ref={container}
      initialState={{ routes: [{ name: 'Root' }, { name: 'DeviceSettingsNavigator', params: paramsOf(deviceModel) }] }}
    >
      <PlatformProvider>
        <TestProviders>
          <DialogContextProvider>
            <Stack.Navigator>
              <Stack.Screen name="Root">{() => <Text>Home</Text>}</Stack.Screen>
              <Stack.Screen name="ChangeUnit">{() => <Text>Units</Text>}</Stack.Screen>
              <Stack.Screen name="DeviceSettingsNavigator" component={DeviceSettingStack} />
            </Stack.Navigator>
          </DialogContextProvider>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
}

test('settings that the hub has applied close their own screen, whatever becomes of the request', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const platform = await enterHome(residents.ana, unitId)
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'supported_modes', state: 'heat,cool,off' }] })
  emitter.emit('init', { unitId })
  // As long as there is no socket this gives undefined, and the waiting goes on.
  await until(() => socket?.channels.every(({ state }) => state === 'joined'))
  openSettings()
  const update = 'POST *resident-update-device-settings'
  // The failure is held back for 300 ms, which leaves time for the hub's success to come in first.
  platform.addFault({ on: update, delay: 300, status: 500 })
  fireEvent.press(await screen.findByRole('radio', { name: '°C' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Submit', disabled: false }))
  // The hub may answer only after the request has gone out; a success pushed earlier would belong
  // to no change.
  await waitFor(() => expect(platform.received({ on: update })).toHaveLength(1))
  const answer = { request_type: 'update_config', status: 'success' }
  act(() => platform.world.push(`resident_unit:${unitId}`, 'device_configuration_status', answer))
  expect((await screen.findAllByText('Settings applied')).length).toBeGreaterThan(0)

  // Another screen now lies on top of the settings. When they close they must take away their own
  // route from the middle, not whichever is in front: Root, settings, ChangeUnit becomes Root,
  // ChangeUnit.
  act(() => container.navigate('ChangeUnit'))
  const open = () => container.getRootState()?.routes.map(({ name }) => name)
  await waitFor(() => expect(open()).toEqual(['Root', 'ChangeUnit']), { timeout: 3000 })
  expect(screen.queryByText('Error applying settings')).toBeNull()
})

test('settings whose request got no reply count as applied once the hub says so', async () => {
  const platform = await enterHome(residents.ana, unitId)
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'supported_modes', state: 'heat,cool,off' }] })
  emitter.emit('init', { unitId })
  await until(() => socket?.channels.every(({ state }) => state === 'joined'))
  openSettings()
  const update = 'POST *resident-update-device-settings'
  platform.addFault({ on: update, noReply: true })
  fireEvent.press(await screen.findByRole('radio', { name: '°C' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Submit', disabled: false }))
  await waitFor(() => expect(platform.received({ on: update })).toHaveLength(1))
  // Waits until the request has been given up. The hub's word then comes after the mutation has
  // ended, unlike in the test before, where the request was still open.
  await waitFor(() => expect(client.isMutating()).toBe(0))
  const answer = { request_type: 'update_config', status: 'success' }
  act(() => platform.world.push(`resident_unit:${unitId}`, 'device_configuration_status', answer))
  expect((await screen.findAllByText('Settings applied')).length).toBeGreaterThan(0)
  expect(screen.queryByText('Error applying settings')).toBeNull()
})

test('settings that were applied while the app was away count on the return, and the hub reboots', async () => {
  const platform = await enterHome(residents.ana, unitId)
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'supported_modes', state: 'heat,cool,off' }] })
  emitter.emit('init', { unitId })
  await until(() => socket?.channels.every(({ state }) => state === 'joined'))
  // The one test that opens with another model, and the one that expects a request to reboot.
  openSettings('TH6320WF')
  platform.setDevice({ id: THERMOSTAT, conduct: 'silent' })
  fireEvent.press(await screen.findByRole('radio', { name: '°C' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Submit', disabled: false }))
  await waitFor(() => expect(platform.received({ on: 'POST *resident-update-device-settings' })).toHaveLength(1))
  // From here the app is cut off. No success is pushed in this test, so the changed record is what
  // can tell the app that the settings were applied.
  act(() => emitter.emit('destroy'))
  const thermostat = platform.world.units.find(({ id }) => id === unitId)?.devices.find(({ id }) => id === THERMOSTAT)
  // Changes the platform's own record, with 0 standing for °C, the choice made above. If the
  // thermostat weren't found, the change would go to a throwaway object and the wait below would
  // fail.
  Object.assign(thermostat ?? {}, { configuration: [{ name: 'temperature_scale', value: [0] }] })
  // Exactly one reboot is expected; the long timeout leaves room for the app to find out by
  // itself.
  await waitFor(() => expect(platform.received({ on: 'POST *reboot' })).toHaveLength(1), { timeout: 12_000 })
  expect(screen.getAllByText('Settings applied').length).toBeGreaterThan(0)
})

test('a thermostat that is taken out of the home says so, with the way back', async () => {
  const platform = await enterHome(residents.ana, unitId)
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'supported_modes', state: 'heat,cool,off' }] })
  openSettings()
  // The form has to be open before the device goes, or the test would merely show a screen that
  // never found it.
  await screen.findByRole('radio', { name: '°C' })
  const home = platform.world.units.find(({ id }) => id === unitId)
  if (home) home.devices = home.devices.filter(({ id }) => id !== THERMOSTAT)
  // The platform's list was changed behind the app's back, so the app is made to read it again.
  await act(() => client.invalidateQueries({ queryKey: devicesQueryKey }))
  expect(await screen.findByText('This device is no longer in your home')).toBeTruthy()
  fireEvent.press(screen.getByRole('button', { name: 'Back' }))
  expect(await screen.findByText('Home')).toBeTruthy()
})

test('a display begins as another phone has set it meanwhile', async () => {
  const platform = await enterHome(residents.ana, unitId)
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'supported_modes', state: 'heat,cool,off' }] })
  openSettings()
  // Makes sure that the display starts out in °F; otherwise °C at the end would prove nothing.
  expect(await screen.findByRole('radio', { name: '°F', checked: true })).toBeTruthy()
  act(() => container.goBack())
  const thermostat = platform.world.units.find(({ id }) => id === unitId)?.devices.find(({ id }) => id === THERMOSTAT)
  Object.assign(thermostat ?? {}, { configuration: [{ name: 'temperature_scale', value: [0] }] })
  // Opens the settings a second time with the same params, so a different choice can only come
  // from reading the thermostat again.
  act(() => container.navigate('DeviceSettingsNavigator', params))
  expect(await screen.findByRole('radio', { name: '°C', checked: true })).toBeTruthy()
})

test('a thermostat that reports no settings says so', async () => {
  const platform = await enterHome(residents.ana, unitId)
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'supported_modes', state: 'heat,cool,off' }] })
  // An empty list with status 200 is a proper answer, so the screen has to tell it from a failed
  // reading.
  platform.addFault({ on: 'GET *resident-device-configuration-parameters', status: 200, body: [] })
  openSettings()
  expect(await screen.findByText('This thermostat has no display settings')).toBeTruthy()
})
