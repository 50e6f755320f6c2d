import { toDevice } from '@habitra/device-kit/fixtures'
import { ThemeProvider } from '@habitra/native-ui'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { TestProviders } from '../../../utils/testProviders'
import { ScheduleProvider, useSchedule } from '../ScheduleContext'
import { ScheduleOutcome } from './ScheduleOutcome'

test('the slider shows what a button chooses, also after a screen reader has moved it; the device needs no name', () => {
  const device = toDevice('switch_multilevel', { level: '40' }, { name: '' })
  render(
    <ThemeProvider>
      <ScheduleProvider device={device}>
        <ScheduleOutcome device={device} disabled={false} onSlide={jest.fn()} />
      </ScheduleProvider>
    </ThemeProvider>,
  )
  const expectLevel = (now: number) =>
    expect(screen.getByRole('slider', { name: 'dimmer brightness', value: { now } })).toBeOnTheScreen()
  fireEvent(screen.getByRole('slider', { name: 'dimmer brightness' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment_by_10' },
  })
  expectLevel(10)
  fireEvent.press(screen.getByRole('radio', { name: 'On' }))
  expectLevel(100)
})

test('a schedule that heats and cools holds both temperatures that its card shows', () => {
  const read = jest.fn<void, [ReturnType<typeof useSchedule>]>()
  function Reader() {
    read(useSchedule())
    return null
  }
  const device = toDevice('thermostat', { mode: 'heat', heating_setpoint: '70', cooling_setpoint: '80' })
  render(
    <ScheduleProvider device={device}>
      <ScheduleOutcome device={device} disabled={false} onSlide={jest.fn()} />
      <Reader />
    </ScheduleProvider>,
    { wrapper: TestProviders },
  )
  fireEvent.press(screen.getByRole('radio', { name: 'HEAT' }))
  fireEvent.press(screen.getByRole('radio', { name: 'Auto' }))
  const effects = read.mock.lastCall?.[0].scheduleData.device_attribute_effects
  expect(effects).toContainEqual({ device_id: device.id, attribute: 'heating_setpoint', target_state: '65' })
  expect(effects).toContainEqual({ device_id: device.id, attribute: 'cooling_setpoint', target_state: '75' })
})
