import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { connectivity } from '../../bridges/connectivity/fake'
import type { HubStatus, ValueOf } from '../../hooks/persona'
import { TestProviders } from '../../utils/testProviders'
import {
  OfflineBannerProvider,
  ScreenWithOfflineBanner,
  useOfflineBannerContext,
  type OfflineBannerContextValue,
} from '.'

const read = jest.fn<void, [OfflineBannerContextValue]>()
const context = () => read.mock.lastCall?.[0] as OfflineBannerContextValue
function Reader() {
  read(useOfflineBannerContext())
  return null
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
  render(
    <NavigationContainer>
      <TestProviders>
        <OfflineBannerProvider>
          <ScreenWithOfflineBanner>
            <Reader />
          </ScreenWithOfflineBanner>
        </OfflineBannerProvider>
      </TestProviders>
    </NavigationContainer>,
  )
})
afterEach(() => {
  act(() => connectivity.changes.raise(true))
  jest.restoreAllMocks()
})

const pass = (time: number) => act(() => jest.advanceTimersByTime(time))
const setOnline = (online: boolean) => {
  act(() => connectivity.changes.raise(online))
  pass(5000)
}
const setHub = (status: ValueOf<typeof HubStatus>) => act(() => context().setHubStatus(status))
const isShown = (text: string) => screen.queryByText(text) !== null
const dismiss = () => fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }))

test('the banner comes with a loss that lasts, says when it is over, and goes', () => {
  act(() => connectivity.changes.raise(false))
  pass(4000)
  act(() => connectivity.changes.raise(true))
  pass(5000)
  expect(context().state).toBe('hidden')

  setOnline(false)
  expect(isShown("We can't reach the internet right now. Some features may be unavailable.")).toBe(true)
  setOnline(true)
  expect(isShown("You're back online")).toBe(true)
  pass(3000)
  expect(context().banner).toBeFalsy()
})

test('a screen reader tells of a loss and of its end, once each', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
  setHub('HubOffline')
  dismiss()
  setHub('HubOnline')
  pass(3000)
  expect(announce.mock.calls).toEqual([['Your Hub is offline'], ["You're back online"]])
})

test('a connection that is lost again brings the whole banner back, for good', () => {
  setHub('HubOffline')
  setHub('HubOnline')
  pass(1000)
  setHub('HubOffline')
  pass(5000)
  expect(isShown('Some functionality may be limited.')).toBe(true)
})

test('a dismissed banner stays small whatever the trouble is, and names the nearest cause', () => {
  setHub('HubOffline')
  expect(screen.getByRole('button', { name: 'Support' })).toBeTruthy()
  dismiss()
  expect(screen.queryAllByRole('button')).toEqual([])
  expect(isShown('Your Hub is offline')).toBe(true)
  setOnline(false)
  expect(isShown("You're offline")).toBe(true)
  setOnline(true)
  expect(isShown('Your Hub is offline')).toBe(true)
  setHub('HubOnline')
  expect(isShown("You're back online")).toBe(true)
})

test('whoever leaves for another unit while the hub is offline is not told that it is back', () => {
  setHub('HubOffline')
  act(() => {
    context().setHubStatus('HubUndefined')
    context().setHubStatus('HubOnline')
  })
  expect(context().state).toBe('hidden')

  setHub('HubUndefined')
  setOnline(false)
  setOnline(true)
  expect(isShown("You're back online")).toBe(true)
})

test('a guard handed out earlier looks at the connection of the moment', () => {
  const { unavailableOffline } = context()
  const action = jest.fn()
  const onBlocked = jest.fn()
  act(() => void unavailableOffline(action, onBlocked))
  expect([action, onBlocked].map(({ mock }) => mock.calls.length)).toEqual([1, 0])

  setOnline(false)
  expect(context().unavailableOffline).toBe(unavailableOffline)
  act(() => void unavailableOffline(action, onBlocked))
  expect([action, onBlocked].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
  expect(isShown('Not available while offline')).toBe(true)

  act(() => connectivity.changes.raise(true))
  act(() => void unavailableOffline(action, onBlocked))
  expect([action, onBlocked].map(({ mock }) => mock.calls.length)).toEqual([2, 1])
  pass(5000)
  expect(isShown('Not available while offline')).toBe(false)
})
