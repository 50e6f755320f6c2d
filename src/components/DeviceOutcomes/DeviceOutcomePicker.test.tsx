import { toDevice } from '@habitra/device-kit/fixtures'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useDeviceOutcomePickerState } from '../../hooks/deviceOutcomes'
import { toOutcomeDevice, type DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { TestProviders } from '../../utils/testProviders'
import { DeviceOutcomePicker } from '.'

beforeEach(() => jest.useFakeTimers())

const onChange = jest.fn()

function Editor({ device, initial }: { device: ReturnType<typeof toDevice>; initial: DeviceAttributeValues }) {
  const { attributes, handleChange } = useDeviceOutcomePickerState(initial)
  return (
    <DeviceOutcomePicker
      deviceType={device.type}
      device={toOutcomeDevice(device, attributes)}
      value={attributes}
      onChange={(name, state) => {
        onChange(name, state)
        handleChange(name, state)
      }}
    />
  )
}

function open(type: string, states: Record<string, string>, initial: DeviceAttributeValues) {
  onChange.mockClear()
  render(<Editor device={toDevice(type, states, { online: false })} initial={initial} />, { wrapper: TestProviders })
}

const press = (name: string) => fireEvent.press(screen.getByRole(/^(button|radio)$/, { name }))

test('a choice counts before the resident can save', () => {
  open('entry_control', { locked: 'true' }, { locked: false })
  expect(screen.getByText('Unlocked')).toBeTruthy()
  press('Lock')
  expect(onChange.mock.calls).toEqual([['locked', 'true']])
  expect(screen.getByText('Locked')).toBeTruthy()
})

test('a mode brings the setpoints that it needs, and a setpoint moves the other one along', () => {
  open('thermostat', { mode: 'off', heating_setpoint: '72', cooling_setpoint: '75' }, { mode: 'off' })
  press('Auto')
  expect(onChange.mock.calls).toEqual([
    ['mode', 'auto'],
    ['cooling_setpoint', '75'],
    ['heating_setpoint', '72'],
  ])
  onChange.mockClear()
  press('Increment heat setpoint')
  expect(onChange.mock.calls).toEqual([
    ['heating_setpoint', '73'],
    ['cooling_setpoint', '76'],
  ])
  expect(screen.getByText('Auto Mode between 76° and 73°')).toBeTruthy()
})

test('what the outcome leaves as it is counts as not chosen', () => {
  const states = { mode: 'cool', fan_mode: 'auto', heating_setpoint: '72', cooling_setpoint: '75' }
  open('thermostat', states, { heating_setpoint: 66 })
  expect(screen.getByText('Heat to 66°')).toBeTruthy()
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([])
  press('Cool')
  expect(onChange.mock.calls).toEqual([
    ['mode', 'cool'],
    ['cooling_setpoint', '75'],
  ])
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1)
})

test("a phone's screen reader, which names no groups, says what each choice is about", () => {
  open('thermostat', { mode: 'off', fan_mode: 'auto' }, { mode: 'off' })
  for (const title of ['Mode', 'Fan Mode']) expect(screen.getByText(title)).toBeVisible()
})

test('a level has its ends as buttons, and a slider that says what it sets', () => {
  open('switch_multilevel', { level: '40' }, { level: 0 })
  press('On')
  expect(onChange.mock.calls).toEqual([['level', '100']])
  expect(screen.getByLabelText('Level')).toBeTruthy()
})

test.each([
  ['what cooled stays', { mode: 'cool', cooling_setpoint: 69 }, ['Auto'], '69° and 66°'],
  ['what heated stays, also the most that is allowed', { mode: 'heat', heating_setpoint: 90 }, ['Auto'], '93° and 90°'],
  ['by way of "Off", too', { mode: 'heat', heating_setpoint: 73 }, ['Off', 'Auto'], '76° and 73°'],
  ['by way of "Cool" what that has shown', { mode: 'heat', heating_setpoint: 73 }, ['Cool', 'Auto'], '74° and 71°'],
  ['also where no mode was set', { heating_setpoint: 73 }, ['Auto'], '76° and 73°'],
  ['both stay that are far apart', { mode: 'cool', cooling_setpoint: 80 }, ['Auto'], '80° and 68°'],
])('in "Auto" an outcome never heats above what it cools to: %s', (_why, initial, modes, range) => {
  open('thermostat', { mode: 'cool', heating_setpoint: '68', cooling_setpoint: '74' }, initial)
  modes.forEach(press)
  expect(screen.getByText(`Auto Mode between ${range}`)).toBeTruthy()
})
