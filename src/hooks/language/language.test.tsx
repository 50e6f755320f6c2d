import { act, renderHook } from '@testing-library/react-native'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore'
import { language } from '../../bridges/language/fake'
import { restart } from '../../bridges/restart/fake'
import { client } from '../../utils/queryClient'
import { TestProviders } from '../../utils/testProviders'
import { useSetLanguage } from '.'

beforeEach(() => {
  resetBridges()
  jest.useFakeTimers()
})
afterAll(() => client.clear())

/** One run of the app; the phone then speaks the language that it was told, if it takes it. */
async function run() {
  client.clear()
  restart.state.requests = 0
  const { unmount } = renderHook(useSetLanguage, { wrapper: TestProviders })
  await act(() => jest.advanceTimersByTimeAsync(6000))
  unmount()
  return restart.state.requests
}

test.each([
  ['en-US', 'true', 'es', 1],
  ['es-MX', null, 'en', 1],
  ['es-MX', 'true', undefined, 0],
  ['fr-FR', 'true', undefined, 0],
  ['es-MX', 'unreadable', 'en', 1],
] as const)('a phone in %s with the switch at %s is told "%s"', async (tag, flag, next, restarts) => {
  jest.spyOn(console, 'warn').mockImplementation()
  language.state.tag = tag
  if (flag) await keyValueStore.setItem('debugSpanish', flag)
  expect(await run()).toBe(restarts)
  expect(language.state.next).toBe(next)
})

test('a phone that stays with its language is not restarted for ever, and a later change still counts', async () => {
  await keyValueStore.setItem('debugSpanish', 'true')
  expect([await run(), await run(), await run()]).toEqual([1, 0, 0])
  await keyValueStore.setItem('debugSpanish', 'false')
  expect(await run()).toBe(0)
  await keyValueStore.setItem('debugSpanish', 'true')
  expect(await run()).toBe(1)
})
