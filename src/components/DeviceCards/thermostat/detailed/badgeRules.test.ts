import { getBadgeLabel } from './badgeRules'

test.each([
  [
    { status: 'cool', currentTemp: '72', mode: 'cool', fanMode: 'auto', batteryLevel: 80 },
    'Inside 72 degrees, mode cool, battery 80 percent',
  ],
  [{ status: 'paused', fanMode: 'on', batteryLevel: 0 }, 'Device paused, fan mode on, battery 0 percent'],
  [{ status: 'offline', currentTemp: '72', batteryLevel: 80 }, 'Device offline'],
  [{ fanMode: 'on' }, ''],
] as const)('%p', (badge, label) => {
  expect(getBadgeLabel(badge)).toBe(label)
})
