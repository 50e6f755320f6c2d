import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { View } from 'react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { PlatformProvider } from '../../components/AppRoot'
import { createStackNavigator, type LeakAlertRoutes, type RouteParams } from '../../components/navigation'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { LeakAlertStack } from '.'

const ANSWER = 'PATCH *work-orders*'
const Stack = createStackNavigator<RouteParams>()
let platform: Platform
let workOrderId: number

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  platform = await enterHome(residents.ana, units.everything)
  platform.changeAtDevice({ id: 2008, attributes: [{ name: 'leak', state: 'true' }] })
  workOrderId = Number(platform.world.notifications[0]?.custom_data.work_order_id)
})

function open(...opened: RouteParams['LeakAlertNavigator'][]) {
  const alerts = opened.map((params) => ({ name: 'LeakAlertNavigator', params }))
  render(
    <NavigationContainer initialState={{ routes: [{ name: 'TabNavigator' }, ...alerts] }}>
      <PlatformProvider>
        <TestProviders>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="TabNavigator" component={View} />
            <Stack.Screen name="LeakAlertNavigator" component={LeakAlertStack} />
          </Stack.Navigator>
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
}
const openAt = (screen: 'ConfirmLeak' | 'FalseLeakAlert', params: Partial<LeakAlertRoutes['ConfirmLeak']> = {}) =>
  open({ screen, params: { unitId: units.everything, workOrderId, ...params } })

const pressA = (role: 'button' | 'checkbox') => async (name: string) => {
  const control = await screen.findByRole(role, { name })
  await act(async () => fireEvent.press(control))
}
const press = pressA('button')
const tick = pressA('checkbox')
const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(/Share more details/), text))
const sent = () => platform.received({ on: ANSWER }).map(({ body }) => body)

test.each([
  ['the reasons, in the order of ticking', ['I’m not sure', 'Condensation on sensor'], undefined],
  ['details, also of a reason that was taken back', ['Condensation on sensor'], ' a vase '],
])('a false alarm says %s', async (_why, reasons, details) => {
  openAt('FalseLeakAlert')
  if (details) {
    await tick('Other (Please explain)')
    await type(details)
  }
  for (const reason of reasons) await tick(reason)
  if (details) await tick('Other (Please explain)')
  await press('Submit')
  await screen.findByText('Thank you for reporting the false alarm')
  expect(sent()).toEqual([{ false_alarm: true, comments: `${reasons.join(', ')} ${details ? ` - ${details}` : ''}` }])
})

test("a reason that is taken back is asked for in the resident's words", async () => {
  openAt('FalseLeakAlert')
  await tick('I’m not sure')
  await tick('I’m not sure')
  expect(await screen.findByText('Required')).toBeVisible()
})

test('details that are too long say so, also where they can no longer be changed', async () => {
  openAt('FalseLeakAlert')
  await tick('Condensation on sensor')
  await tick('Other (Please explain)')
  await type('x'.repeat(301))
  await tick('Other (Please explain)')
  await press('Submit')
  expect(await screen.findByText('The text must be at most 300 characters')).toBeTruthy()
  expect(sent()).toEqual([])
})

test('an id that is no number, as a forged notification may have it, is never sent', async () => {
  open({ unit_id: units.everything, resident_notification_id: 1, device_id: 1, work_order_id: '7/../8' })
  expect(await screen.findByText(/Your leak sensor just alerted us/)).toBeTruthy()
  await press('Confirm Leak')
  await press('Submit')
  expect(await screen.findByText('Failed to update leak status')).toBeTruthy()
  expect(sent()).toEqual([])
  await waitFor(() => expect(screen.queryByText('Failed to update leak status')).toBeNull(), { timeout: 4000 })
})

test('an answer that is on its way may fail, so leaving it is asked about', async () => {
  open({ unit_id: units.everything, resident_notification_id: 1, device_id: 1, work_order_id: workOrderId })
  await press('Confirm Leak')
  await type('Under the sink')
  platform.addFault({ on: ANSWER, delay: 1000 })
  await press('Submit')
  await press('Navigate back')
  expect(await screen.findByText(/You haven't sent your answer/)).toBeTruthy()
  expect(await screen.findByText('Thank you for confirming the leak')).toBeTruthy()
})

test('an alert that is still open goes once its leak has been answered by a link', async () => {
  open(
    { unit_id: units.everything, resident_notification_id: 1, device_id: 1, work_order_id: String(workOrderId) },
    { screen: 'ConfirmLeak', params: { unitId: units.everything, workOrderId } },
  )
  const alert = () => screen.queryByText(/just alerted us/, { includeHiddenElements: true })
  expect(alert()).toBeTruthy()
  await press('Submit')
  await screen.findByText('Thank you for confirming the leak')
  await waitFor(() => expect(alert() === null).toBe(true))
  expect(screen.getByText('Thank you for confirming the leak')).toBeTruthy()
})
