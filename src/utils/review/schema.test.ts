import { schema } from './schema'

const state = { appInstalledAt: 1, lastPromptAt: null, featureUsage: { toggledLocks: [1, 2] } }

test.each([
  ['a whole record', state, true],
  ['one without an install date', { ...state, appInstalledAt: undefined }, false],
  ['one with a time before the epoch', { ...state, lastPromptAt: -1 }, false],
  ['one without uses', { ...state, featureUsage: undefined }, false],
  ['one with broken uses', { ...state, featureUsage: { toggledLocks: ['yesterday'] } }, false],
])('%s is kept: %s', async (_why, stored, kept) => {
  expect(await schema.isValid(stored, { strict: true })).toBe(kept)
})
