import { act, render, renderHook, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { appState } from '../../bridges/appState/fake'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore'
import { language } from '../../bridges/language/fake'
import { restart } from '../../bridges/restart/fake'
import { client } from '../../utils/queryClient'
import { TestProviders } from '../../utils/testProviders'
import { followTimeZone } from '../../utils/timeZone'
import { useFormatDate, useSetLanguage } from '.'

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

test('dates are in the language of the texts, which the switch changes with the next start', async () => {
  await keyValueStore.setItem('debugSpanish', 'true')
  const { result, rerender } = renderHook(useFormatDate, { wrapper: TestProviders })
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(result.current.format(new Date(2026, 0, 5), 'EEEE')).toBe('Monday')
  language.state.tag = 'es-US'
  rerender({})
  expect(result.current.format(new Date(2026, 0, 5), 'EEEE')).toBe('Lunes')
})

const Time = () => <Text>{useFormatDate().format(new Date(2026, 0, 5, 9), 'h:mm a')}</Text>

test('who opens the app again after a flight reads all times by the new time zone', async () => {
  jest.useFakeTimers({ doNotFake: ['Date'] })
  followTimeZone()
  render(<Time />, { wrapper: TestProviders })
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(screen.getByText('9:00 AM')).toBeTruthy()
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(new Date().getTimezoneOffset() + 180)
  jest.spyOn(Date.prototype, 'getHours').mockReturnValue(6)
  act(() => appState.changes.raise('active'))
  expect(screen.getByText('6:00 AM')).toBeTruthy()
})
