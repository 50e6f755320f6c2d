import { toDevice } from '@habitra/device-kit/fixtures'
import { ThemeProvider } from '@habitra/native-ui'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ScheduleProvider } from '../ScheduleContext'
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
