import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { residents, units } from '../../../local-platform'
import { accessControl } from '../../bridges/accessControl/fake'
import { analytics } from '../../bridges/analytics/fake'
import { appState } from '../../bridges/appState/fake'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { permissions } from '../../bridges/permissions/fake'
import { enterHome, settled } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import AccessPass from './AccessPass'
import { withPermissionNames } from './accessPassPermissions'
import { unlockingErrorToMessage } from './unlockingErrorToMessage'

const metrics = { frame: { x: 0, y: 0, width: 360, height: 740 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } }
const credential = { key: 'near' }
const Salto = ({ encryptedKey }: { encryptedKey?: string }) => (
  <AccessPass type="salto" encryptedKey={encryptedKey} mobileCodeCredential={undefined} isAccessTab />
)
const WaveLynx = () => (
  <AccessPass type="wavelynx" encryptedKey={undefined} mobileCodeCredential={credential} isAccessTab={false} isWidget />
)

const inApp = (card: ReactNode) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <NavigationContainer>
      <TestProviders>{card}</TestProviders>
    </NavigationContainer>
  </SafeAreaProvider>
)

async function open(card: ReactNode) {
  const view = render(inApp(card))
  await settled()
  return view
}

const failures = () =>
  analytics.state.events.flatMap(({ name, parameters }) =>
    name.endsWith('error') ? [[name, parameters.error_message, parameters.hb_user_id]] : [],
  )
const reports = () => crashReporting.state.reports.map(({ extras }) => extras?.['Debug Info'])
const setBluetooth = (enabled: boolean) => act(async () => accessControl.bleStatus.raise({ enabled }))

beforeEach(() => enterHome(residents.ana, units.devices))

test.each<[string, unknown, string]>([
  ['the first word that fits counts', { message: 'location Timeout' }, 'Turn location services on to unlock device'],
  ['words count as they are written', { message: 'timeout' }, 'Unable to unlock door'],
  [
    'without words it is the permissions',
    { message: '' },
    'Please grant precise location and nearby device permissions and try again',
  ],
])('why a door stays closed: %s', (_why, error, text) => expect(unlockingErrorToMessage(error)).toBe(text))

test.each([
  ['ios.permission.BLUETOOTH', 'bluetooth permissions'],
  ['android.permission.ACCESS_FINE_LOCATION', 'location permission'],
] as const)('the settings of a phone with %s call it "%s"', (permission, name) =>
  expect(withPermissionNames('{0}', [permission])).toBe(name),
)

test('one permission of two is none', async () => {
  permissions.state.statuses['android.permission.BLUETOOTH_SCAN'] = 'blocked'
  await open(<Salto encryptedKey="key" />)
  fireEvent.press(screen.getByRole('button', { name: 'Tap to allow Bluetooth access' }))
  fireEvent.press(await screen.findByRole('button', { name: 'Open Settings' }))
  expect(permissions.state.settingsOpened).toBe(1)
  expect(screen.queryByText('Tap to Unlock')).toBeNull()

  permissions.state.statuses = {}
  await act(async () => appState.changes.raise('active'))
  expect(await screen.findByText('Tap to Unlock')).toBeTruthy()
  expect(screen.queryByText(/^You must grant/)).toBeNull()
})

test('while a door is being opened a second tap does nothing, and a refusal can be tried again', async () => {
  const refuse: ((error: Error) => void)[] = []
  accessControl.state.open = () => new Promise((_resolve, reject) => refuse.push(reject))
  await open(<Salto encryptedKey="key" />)
  fireEvent.press(screen.getByRole('button', { name: 'Tap to Unlock' }))
  fireEvent.press(screen.getByRole('button', { name: 'Unlocking...' }))
  await act(async () => refuse[0]?.(new Error('ACCESS_REJECTED')))
  expect(failures()).toEqual([['ble_error', 'Access rejected', undefined]])
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }))
  await waitFor(() => expect(refuse).toHaveLength(2))
})

test('a pass without a key says that it failed, and opens once the key is there', async () => {
  const { rerender } = await open(<Salto />)
  fireEvent.press(screen.getByRole('button', { name: 'Tap to Unlock' }))
  expect(await screen.findByText('Failed to unlock.')).toBeTruthy()
  expect(reports()).toEqual(['No encrypted key', 'Reached catch block with exception'])
  expect(failures().map(([, message]) => message)).toEqual(['no encrypted key', 'Unable to unlock door'])

  const opened = jest.fn(async () => undefined)
  accessControl.state.open = opened
  rerender(inApp(<Salto encryptedKey="key" />))
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }))
  await waitFor(() => expect(opened).toHaveBeenCalledWith('key'))
})

test('a hands-free pass goes with Bluetooth, and takes the news of an opening door along', async () => {
  await open(<WaveLynx />)
  act(() => accessControl.state.passes[0]?.onInProgress())
  expect(screen.getByText('Unlocking...')).toBeTruthy()
  await setBluetooth(false)
  expect(screen.queryByText('Unlocking...')).toBeNull()
  expect(accessControl.state.passes).toEqual([])

  await setBluetooth(true)
  act(() => accessControl.state.passes[0]?.onError({}))
  expect(screen.getByText('Failed to unlock.')).toBeTruthy()
  const id = String(residents.ana.id)
  expect(failures()).toEqual([
    ['wavelynx_error', '', id],
    ['ble_error', '', undefined],
  ])
})

test('a pass that two cards show opens doors until both have gone, and counts each once', async () => {
  const view = await open([<WaveLynx key="dashboard" />, <WaveLynx key="tab" />])
  expect(accessControl.state.passes).toHaveLength(1)
  act(() => accessControl.state.passes[0]?.onComplete())
  expect(analytics.state.events).toHaveLength(1)
  view.rerender(inApp([<WaveLynx key="dashboard" />]))
  expect(accessControl.state.passes).toHaveLength(1)
  await setBluetooth(false)
  expect(screen.getByText('Press to Enable')).toBeTruthy()
  view.rerender(inApp(null))
  expect([accessControl.state.passes.length, accessControl.state.listening]).toEqual([0, false])
})
