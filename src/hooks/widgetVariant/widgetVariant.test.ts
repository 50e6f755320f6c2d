import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { asyncStorageKeys } from '../../utils/storage'
import { getWidgetVariant } from '.'

beforeEach(resetBridges)

test.each([
  ['variant_a', undefined, 'variant_a'],
  ['variant_of_a_later_version', undefined, 'default'],
  ['variant_a', new Error('locked'), 'default'],
])('a stored "%s", read with the failure %s, draws the card %s', async (stored, failure, variant) => {
  keyValueStore.state.entries.set(asyncStorageKeys.widgetVariant, stored)
  keyValueStore.state.failure = failure
  expect(await getWidgetVariant()).toBe(variant)
})
