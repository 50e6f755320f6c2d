/*
 * Checks the rules in `status` as plain functions, then the dashboard's card against a simulated
 * platform whose answers can be made to fail. The card tests cover the two kinds of failure: a
 * 500, which keeps a known camera or offers a retry, and a 404, which removes it.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { ringKeys } from '../../hooks/ring'
import { client } from '../../utils/queryClient'
import { labelRingDevice } from '../../utils/ring'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { DeviceConfigProvider } from '../DeviceCards'
import { RingDeviceCardItem } from '.'
import * as rules from './status'

const DOORBELL = 61
const READ = `GET /v1/ring/devices/${DOORBELL}`
let platform: Platform

beforeEach(async () => {
  platform = await enterHome(residents.ana, units.everything)
  // Repeated tries after a failure follow at once, so the tests don't wait for them.
  client.setQueryDefaults(ringKeys.all, { retryDelay: 0 })
})

// Each row lists the subtitle, its colour, the doorbell's status and the stick-up camera's.
// "ringing" shows the difference between the last two: the stick-up camera stays idle.
test.each([
  ['online', ['Online', 'primary', 'idle', 'idle']],
  ['offline', ['Offline', 'error', 'idle', 'idle']],
  ['motion', ['Unknown', 'warning', 'motion', 'motion']],
  ['ringing', ['Unknown', 'warning', 'ringing', 'idle']],
  [undefined, ['Unknown', 'primary', 'idle', 'idle']],
])('a camera whose connection is "%s"', (connection, expected) => {
  // Without a connection `alerts` itself is undefined, which the rules must bear too.
  const device = labelRingDevice({ id: 1, alerts: connection ? { connection } : undefined })
  const { ringDeviceSubtitle, ringDeviceSubtitleColor, ringDeviceDoorbellStatus, ringDeviceStickUpStatus } = rules
  const read = [ringDeviceSubtitle, ringDeviceSubtitleColor, ringDeviceDoorbellStatus, ringDeviceStickUpStatus]
  expect(read.map((rule) => rule(device))).toEqual(expected)
})

test('a camera without a battery has no level', () => {
  // 0 is a real level, an empty battery, and must not be taken for none.
  const levels = ['85', 0, '', null, undefined].map((battery_life) =>
    rules.ringDeviceBatteryLevel(labelRingDevice({ id: 1, battery_life })),
  )
  expect(levels).toEqual([85, 0, undefined, undefined, undefined])
})

const show = () =>
  render(
    <NavigationContainer>
      <DeviceConfigProvider uiElement="dashboard">
        <RingDeviceCardItem id={DOORBELL} />
      </DeviceConfigProvider>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
const readAgain = () => act(() => client.refetchQueries({ queryKey: ringKeys.device(DOORBELL) }))

test('a failed refresh leaves the card, a camera that is gone takes it along', async () => {
  show()
  expect(await screen.findByText('Online')).toBeTruthy()
  platform.addFault({ on: READ, status: 500 })
  await readAgain()
  // Proves that the refresh did fail; otherwise the button's presence would say nothing.
  expect(client.getQueryState(ringKeys.device(DOORBELL))?.status).toBe('error')
  expect(screen.getByRole('button', { name: 'Live View' })).toBeTruthy()
  // Clears the 500 first, so that only the 404 answers the next read.
  platform.clearFaults()
  platform.addFault({ on: READ, status: 404 })
  await readAgain()
  await waitFor(() => expect(screen.queryByText('Front Door')).toBeNull())
})

test('a camera that could not be read can be asked again', async () => {
  platform.addFault({ on: READ, status: 500 })
  show()
  const retry = await screen.findByRole('button', { name: 'Try again' })
  // Before the press, or the retry would fail like the first read.
  platform.clearFaults()
  fireEvent.press(retry)
  expect(await screen.findByText('Front Door')).toBeTruthy()
  await settled()
})
