import { ThemeProvider } from '@habitra/native-ui'
import { render, screen } from '@testing-library/react-native'
import { DeviceThermostatBadge } from './DeviceThermostatBadge'

test.each([
  ['occupied', undefined, 0],
  ['cool', '72', 1],
] as const)('"%s" with the temperature %s makes %i picture with a name', (status, currentTemp, count) => {
  render(<DeviceThermostatBadge status={status} currentTemp={currentTemp} />, { wrapper: ThemeProvider })
  expect(screen.queryAllByRole('img')).toHaveLength(count)
})
