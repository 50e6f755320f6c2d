/*
 * Checks by the number of spinners drawn that `DeviceBadgeContainer` takes its spinner away after
 * loading, also when the status changes midway.
 */
import { ActivityIndicator } from '@habitra/shared-ui'
import { ThemeProvider } from '@habitra/tokens'
import { act, render, screen } from '@testing-library/react-native'
import type { DeviceStatus } from '../../utils/status'
import { DeviceBadgeContainer } from './DeviceBadgeContainer'

beforeEach(() => jest.useFakeTimers())

test('the spinner turns from loading until the picture is there, however quickly that changes', () => {
  render(<DeviceBadgeContainer size={64} />, { wrapper: ThemeProvider })
  const be = (status: DeviceStatus | undefined, milliseconds: number) => {
    screen.rerender(<DeviceBadgeContainer size={64} status={status} />)
    act(() => void jest.advanceTimersByTime(milliseconds))
  }
  const countSpinners = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length

  be('loading', 1000)
  be(undefined, 1000) // Nothing is known, so nothing changes.
  expect(countSpinners()).toBe(1)
  be('on', 100)
  // No status leaves the wait of 450 ms running that "on" began, so the spinner still goes.
  be(undefined, 1000)
  expect(countSpinners()).toBe(0)
  be('loading', 1000)
  // 300 ms are fewer than those 450, so the next "loading" cancels the removal.
  be('on', 300)
  be('loading', 1000)
  expect(countSpinners()).toBe(1)
  be('on', 1000)
  be('loading', 10)
  be('on', 1000)
  expect(countSpinners()).toBe(0)
})
