/*
 * Tests the renaming of a device from the screen down to a local platform, whose replies can be
 * delayed, refused or lost. Each test starts with the editor open above a root screen, and checks
 * what the resident sees, which screens are open and what the platform received. Faults are set
 * just before the step they should hit, since the setup already needs a working platform.
 */
import type { DeviceRecord } from '@habitra/device-kit'
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, type RouteParams } from '../../components/navigation'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import DeviceName from '.'
import { useRenameDeviceMutation } from './queries'

const LOCK = 2001
/**
 * Serves both to aim faults at the rename and to pick it out of the received requests.
 */
const rename = 'PATCH /v2/devices/*'
const Stack = createStackNavigator<RouteParams>()
/**
 * Lets the tests read and change the open screens from outside the rendered tree.
 */
const container = createNavigationContainerRef()
let platform: Platform

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  platform = await enterHome(residents.ana, units.everything)
  // The title differs from the platform's "Front Door" on purpose: the first test can tell which
  // of the two fills the field.
  const params = { id: LOCK, title: 'Door' }
  // Root lies beneath the editor, so that closing has somewhere to return to.
  render(
    <NavigationContainer ref={container} initialState={{ routes: [{ name: 'Root' }, { name: 'DeviceName', params }] }}>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator>
            <Stack.Screen name="Root">{() => <Text>Home</Text>}</Stack.Screen>
            <Stack.Screen name="ChangeUnit">{() => <Text>Units</Text>}</Stack.Screen>
            <Stack.Screen name="DeviceName" component={DeviceName} />
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
  // Lets pending work run, one turn at a time, until the field is there. The tests use the field
  // straight away and would fail without this.
  while (!screen.queryByLabelText(/^Name/)) await act(() => new Promise(setImmediate))
})

/**
 * Functions rather than values, so each use looks at the screen as it is then.
 */
const field = () => screen.getByLabelText(/^Name/)
const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save changes' }))
const sent = () => platform.received({ on: rename }).map(({ body }) => body)
/**
 * From the bottom screen to the top one.
 */
const open = () => container.getRootState()?.routes.map(({ name }) => name)

test('the editor begins with the name that another phone has given the device', () => {
  expect(field().props.value).toBe('Front Door')
})

test('a new name is saved once and closes the screen without a question', async () => {
  // A blank alone counts as no name.
  fireEvent.changeText(field(), ' ')
  expect(await screen.findByText('Please enter a device name')).toBeTruthy()
  // The space at the end is missing from what is sent below, so the name is trimmed.
  fireEvent.changeText(field(), 'Blue Door ')
  await waitFor(() => expect(screen.queryByText('Please enter a device name')).toBeNull())
  save()
  // The second press comes before any reply; the single body expected below shows that it sent
  // nothing.
  save()
  await waitFor(() => expect(open()).toEqual(['Root']))
  expect(sent()).toEqual([{ name: 'Blue Door' }])
})

test('a saved name shows at once, before the devices have been read again', async () => {
  // With no reply to a new read of the devices, the name found below can only come from what the
  // save put in the cache.
  platform.addFault({ on: 'GET /v3/units/*/devices', noReply: true })
  fireEvent.changeText(field(), 'Blue Door')
  save()
  await waitFor(() => expect(open()).toEqual(['Root']))
  const devices = client.getQueryData<DeviceRecord[]>(getUnitDevicesQueryKey(units.everything))
  expect(devices?.find(({ id }) => id === LOCK)?.name).toBe('Blue Door')
})

test('a name that is left as it was is not put back over one from another phone', async () => {
  save()
  await waitFor(() => expect(open()).toEqual(['Root']))
  // The screen closes, yet no request went out.
  expect(sent()).toEqual([])
})

test('a refused name stays in the field, and is not left without a question', async () => {
  // Refused once, so the screen has to stay open with the text in it.
  platform.addFault({ on: rename, status: 422, times: 1 })
  fireEvent.changeText(field(), 'Blue Door')
  save()
  expect(await screen.findByText('An error occurred')).toBeTruthy()
  // Going back is tried but held up by the question, which is why DeviceName is still open below.
  await act(async () => container.goBack())
  expect(screen.getByText(/haven't finished changing your Device Name/)).toBeTruthy()
  expect([open(), field().props.value]).toEqual([['Root', 'DeviceName'], 'Blue Door'])
})

test('a name that is saved closes the screen, though the reply got lost', async () => {
  platform.addFault({ on: rename, cutOff: true, times: 1 })
  fireEvent.changeText(field(), 'Blue Door')
  save()
  await waitFor(() => expect(open()).toEqual(['Root']))
  expect(screen.queryByText('An error occurred')).toBeNull()
})

test('a late reply closes the editor alone, not the screen that has opened above it', async () => {
  // Leaves time to open another screen before the reply.
  platform.addFault({ on: rename, delay: 300 })
  fireEvent.changeText(field(), 'Blue Door')
  save()
  // The request must have arrived first, or the test wouldn't be about a late reply.
  await waitFor(() => expect(sent()).toHaveLength(1))
  act(() => container.navigate('ChangeUnit'))
  // DeviceName was taken out from under ChangeUnit, which stays on top.
  await waitFor(() => expect(open()).toEqual(['Root', 'ChangeUnit']))
})

test('of two quick names the later one holds, though the first is held up on its way', async () => {
  // The hook is used without the screen, so that two renames can overlap.
  const { result } = renderHook(() => useRenameDeviceMutation(LOCK), { wrapper: TestProviders })
  // Only the first is held up. Sent side by side, "Second" would arrive before "First" and be
  // overwritten by it.
  platform.addFault({ on: rename, delay: 200, times: 1 })
  const first = result.current.mutateAsync('First')
  await waitFor(() => expect(sent()).toHaveLength(1))
  await act(() => Promise.all([first, result.current.mutateAsync('Second')]))
  // Looks at the platform's own record, not at the app's cache.
  expect(platform.world.units.flatMap(({ devices }) => devices).find(({ id }) => id === LOCK)?.name).toBe('Second')
})

test('a device that has left the home meanwhile is said to be gone', async () => {
  // Changes the platform behind the app's back: the editor still shows the device until the rename
  // fails.
  for (const unit of platform.world.units) unit.devices = unit.devices.filter(({ id }) => id !== LOCK)
  fireEvent.changeText(field(), 'Blue Door')
  save()
  expect(await screen.findByText('This device is no longer in your home')).toBeTruthy()
  expect(screen.queryByRole('button', { name: 'Save changes' })).toBeNull()
})

/**
 * Breaks a record in the reply and has the devices read again, so the app meets the bad data while
 * the editor is open.
 */
async function makeUnreadable() {
  jest.spyOn(console, 'warn').mockImplementation()
  platform.addFault({ on: 'GET /v3/units/*/devices', change: { 'records.0.type': null } })
  await act(async () => {
    await client.invalidateQueries({ queryKey: getUnitDevicesQueryKey(units.everything) })
    await new Promise((resolve) => setTimeout(resolve)) // Until then the screen hasn't heard of it.
  })
}

test('what was typed stays while the device cannot be read', async () => {
  fireEvent.changeText(field(), 'Blue Door')
  await makeUnreadable()
  // Waits until no read is running, so the field is checked after the bad reply and not before it.
  await waitFor(() => expect(client.isFetching()).toBe(0))
  expect(field().props.value).toBe('Blue Door')
})

test('a device that cannot be read just then is not said to be gone, and can be read again', async () => {
  await makeUnreadable()
  // Replacing mounts a new editor, which has no earlier text or device to fall back on.
  act(() => container.dispatch(StackActions.replace('DeviceName', { id: LOCK, title: 'Door' })))
  const retry = await screen.findByRole('button', { name: 'Try again' })
  expect(screen.getByText("This can't be shown right now")).toBeTruthy()
  // Has to come before the press, or the retry would get the broken record again.
  platform.clearFaults()
  fireEvent.press(retry)
  expect((await screen.findByLabelText(/^Name/)).props.value).toBe('Front Door')
})
