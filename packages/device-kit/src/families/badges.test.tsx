import { ThemeProvider } from '@habitra/tokens'
import { render, screen } from '@testing-library/react-native'
import {
  DeviceAlarmBadgeStatic,
  DeviceCommonBadgeStatic,
  DeviceLockBadgeStatic,
  DeviceRingDoorbellBadgeStatic,
  DeviceRingStickUpBadgeStatic,
} from '..'

test.each([
  ['a kind has pictures of its own', DeviceAlarmBadgeStatic, 'triggered', true],
  ['the common ones are for every kind', DeviceRingStickUpBadgeStatic, 'error', true],
  ['a doorbell rings', DeviceRingDoorbellBadgeStatic, 'ringing', true],
  ["another camera doesn't, and isn't there, not even its battery", DeviceRingStickUpBadgeStatic, 'ringing', false],
  ['what stands still has nothing for loading', DeviceLockBadgeStatic, 'loading', false],
  ['the common badge knows no kind', DeviceCommonBadgeStatic, 'locked', false],
] as const)('%s', (_why, Badge, status, isShown) => {
  render(<Badge status={status} size={64} batteryLevel={50} />, { wrapper: ThemeProvider })
  expect(screen.toJSON() !== null).toBe(isShown)
})
