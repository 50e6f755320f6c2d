import { shouldPromptForReview, withFeatureUse, type AppReviewPromptState } from './promptRule'

const DAY = 24 * 60 * 60 * 1000
const now = 400 * DAY
const daysAgo = (...days: number[]) => days.map((day) => now - day * DAY)
const [longAgo] = daysAgo(100)
const state = (changes: Partial<AppReviewPromptState>): AppReviewPromptState => ({
  appInstalledAt: longAgo ?? 0,
  lastPromptAt: null,
  featureUsage: { residentCodes: daysAgo(90) },
  ...changes,
})

test.each<[string, Partial<AppReviewPromptState>, boolean]>([
  ['one use of a rare feature is enough, however old', {}, true],
  ['not in the first three days', { appInstalledAt: now - 2 * DAY }, false],
  ['not twice within thirty days', { lastPromptAt: now - 29 * DAY }, false],
  ['again after thirty days', { lastPromptAt: now - 31 * DAY }, true],
  ['three scenes in a week', { featureUsage: { triggeredScenes: daysAgo(7, 2, 1) } }, true],
  ['a scene before that week does not count', { featureUsage: { triggeredScenes: daysAgo(8, 2, 1) } }, false],
  ['six lock commands are too few', { featureUsage: { toggledLocks: daysAgo(1, 1, 1, 1, 1, 1) } }, false],
  ['seven are enough', { featureUsage: { toggledLocks: daysAgo(1, 1, 1, 1, 1, 1, 1) } }, true],
])('%s', (_why, changes, expected) => {
  expect(shouldPromptForReview(now, state(changes))).toBe(expected)
})

test('the ten latest uses of a feature are remembered', () => {
  let current = state({ featureUsage: {} })
  for (let use = 1; use <= 11; use++) current = withFeatureUse(current, 'toggledLocks', use)
  expect(current.featureUsage).toEqual({ toggledLocks: [2, 3, 4, 5, 6, 7, 8, 9, 10, 11] })
})
