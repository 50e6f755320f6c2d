import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Alert } from 'react-native'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { TestProviders } from '../../utils/testProviders'
import {
  DebugMenuContextProvider,
  useDebugCapturedPushNotifications,
  useDebugCapturePushNotification,
  useDebugMenuContext,
} from '.'

const Wrapper = ({ children }: PropsWithChildren) => (
  <TestProviders>
    <DebugMenuContextProvider>{children}</DebugMenuContextProvider>
  </TestProviders>
)

let answer: string
const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => {
  buttons?.find(({ text }) => text === answer)?.onPress?.()
})

beforeEach(() => {
  resetBridges()
  alert.mockClear()
  jest.useFakeTimers()
})

/** A new mount, as after a restart or a sign-in. */
async function start() {
  const { result } = renderHook(useDebugMenuContext, { wrapper: Wrapper })
  await act(async () => {})
  return {
    isEnabled: () => result.current[0],
    tap: async (times: number, pause = 0) => {
      for (let count = 0; count < times; count++) {
        if (count) jest.advanceTimersByTime(pause)
        await act(async () => result.current[1]())
      }
    },
  }
}

test.each([
  ['nine taps are not enough', 9, 0, 0],
  ['ten within five seconds are', 10, 5000 / 9, 1],
  ['ten that take longer are not', 10, 5010 / 9, 0],
])('%s', async (_what, taps, pause, questions) => {
  answer = 'Cancel'
  const { tap, isEnabled } = await start()
  await tap(taps, pause)
  expect(alert).toHaveBeenCalledTimes(questions)
  expect(isEnabled()).toBe(false)
})

test('enabled for this run, the menu is locked after the next start', async () => {
  answer = 'Enable'
  const { tap, isEnabled } = await start()
  await tap(20)
  expect(alert).toHaveBeenCalledTimes(1)
  expect(isEnabled()).toBe(true)
  expect((await start()).isEnabled()).toBe(false)
})

test('enabled for good, it stays until the resident locks it by a tap', async () => {
  answer = 'Permanently Enable'
  await (await start()).tap(10)
  const { tap, isEnabled } = await start()
  expect(isEnabled()).toBe(true)
  answer = 'No'
  await tap(1)
  expect(isEnabled()).toBe(true)
  answer = 'Yes'
  await tap(1)
  expect(isEnabled()).toBe(false)
  expect(await keyValueStore.getItem('debugMenuEnabled')).toBeNull()
})

test('notifications are recorded while the menu is offered, also by who asked for the recorder before', async () => {
  answer = 'Enable'
  const { result } = renderHook(
    () => ({
      tap: useDebugMenuContext()[1],
      capture: useDebugCapturePushNotification(),
      captured: useDebugCapturedPushNotifications(),
    }),
    { wrapper: Wrapper },
  )
  const { capture } = result.current
  act(() => capture(7, { event_type: 'too early' }))
  for (let taps = 0; taps < 10; taps++) await act(async () => result.current.tap())
  act(() => {
    capture(7, { event_type: 'first' })
    capture(7, { event_type: 'second' })
  })
  expect(result.current.captured.map(({ data }) => data.event_type)).toEqual(['second', 'first'])
  expect(result.current.capture).toBe(capture)
})
