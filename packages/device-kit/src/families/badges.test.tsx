import { ThemeProvider, useTheme } from '@habitra/tokens'
import { render, renderHook, screen } from '@testing-library/react-native'
import { processColor } from 'react-native'
import {
  DeviceAlarmBadgeStatic,
  DeviceCommonBadgeStatic,
  DeviceLockBadgeStatic,
  DeviceRingDoorbellBadgeStatic,
  DeviceRingStickUpBadgeStatic,
} from '..'
import type { DeviceStatus } from '../utils/status'
import { badgePictures, type DeviceBadgeKind } from './badgePictures'
import { DeviceFamilyBadgeStatic } from './DeviceFamilyBadge'

function draw(kind: DeviceBadgeKind, status: DeviceStatus) {
  render(<DeviceFamilyBadgeStatic kind={kind} status={status} size={64} />, { wrapper: ThemeProvider })
  return JSON.stringify(screen.toJSON())
}

test('each state of a kind looks different, and red are those that call for the resident', () => {
  const { colors } = renderHook(useTheme, { wrapper: ThemeProvider }).result.current
  const red = Object.entries(badgePictures).flatMap(([kind, states]) => {
    const statuses = Object.keys(states) as DeviceStatus[]
    const drawings = statuses.map((status) => draw(kind as DeviceBadgeKind, status))
    expect([kind, new Set(drawings).size]).toEqual([kind, statuses.length])
    const isRed = (_status: DeviceStatus, index: number) =>
      drawings[index]?.includes(`${processColor(colors.errorPrimary) as number}`)
    return statuses.filter(isRed).map((status) => `${kind} ${status}`)
  })
  expect(red).toEqual([
    'common offline',
    'common error',
    'flowSensor leakOpen',
    'leakSensor leak',
    'lock jammed',
    'repeater alert',
    'siren on',
    'alarm triggered',
  ])
})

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
