import { getHubRebootProgressType, getPercentWaited } from './wait'

test.each([
  [-5000, 0],
  [2999, 0],
  [3000, 1],
  [299_999, 99],
  [400_000, 100],
])('after %i ms of five minutes %i %% are over', (diffMilliseconds, progress) => {
  const start = new Date('2025-03-04T21:05:00.000Z')
  const waited = getPercentWaited(start.toISOString(), start.getTime() + diffMilliseconds, 300_000)
  expect(waited).toEqual({ progress, diffMilliseconds })
})

test.each([
  ['never went offline', { diffMilliseconds: 120_000, isOnline: true }, 'FAILED_TO_START_REBOOT'],
  ['still has a moment to go offline', { diffMilliseconds: 119_999, isOnline: true }, 'REBOOTING'],
  ['may have gone offline unseen', { diffMilliseconds: 120_000, isOnline: true, isReturning: true }, 'REBOOTING'],
  ['is back', { isOnline: true, offlineTime: '2025-03-04T21:06:00.000Z' }, 'FINISHED'],
  ['is not back yet', { isOnline: false, progress: 99 }, 'REBOOTING'],
  ['has had its time', { isOnline: false, progress: 100 }, 'FINISHED'],
] as const)('a hub that %s', (_what, changes, type) => {
  const reboot = { diffMilliseconds: 60_000, maxTimeToStartReboot: 120_000, progress: 20, ...changes }
  expect(getHubRebootProgressType(reboot)).toBe(type)
})
