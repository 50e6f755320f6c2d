import { ThemeProvider, Typography } from '@habitra/native-ui'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { ErrorBoundary, onBanner } from '.'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { restart } from '../../bridges/restart/fake'
import { asyncStorageKeys } from '../../utils/storage'

beforeEach(() => {
  resetBridges()
  jest.useFakeTimers()
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation()
})
afterEach(() => jest.restoreAllMocks())

describe('a view that cannot be drawn', () => {
  const draw = jest.fn()
  const View = () => {
    draw()
    return <Typography>Home</Typography>
  }
  const show = (message: string, times: number) => {
    // React itself tries a view a second time before it gives up.
    let left = times * 2
    draw.mockImplementation(() => {
      if (left-- > 0) throw new Error(message)
    })
    render(
      <ThemeProvider>
        <ErrorBoundary>
          <View />
        </ErrorBoundary>
      </ThemeProvider>,
    )
  }

  test.each([
    ['a lost connection is drawn again', 'Network Error', 1, 'Home', 1],
    ['a lost connection that stays is a failure', 'Network Error', Infinity, 'An error has occurred.', 2],
    ['any other error is a failure', 'No unit', 1, 'An error has occurred.', 1],
  ])('%s', (_why, message, times, text, reports) => {
    show(message, times)
    expect(screen.getByText(text)).toBeTruthy()
    expect(crashReporting.state.reports).toHaveLength(reports)
  })

  test('two presses restart the app once, without the stored record that may be at fault', async () => {
    const { QUERY_OFFLINE_CACHE, userPreferences, restarted } = asyncStorageKeys
    for (const key of [QUERY_OFFLINE_CACHE, userPreferences]) await keyValueStore.setItem(key, 'stored')
    show('No unit', 1)
    const button = screen.getByRole('button', { name: 'RESTART APP' })
    fireEvent.press(button)
    fireEvent.press(button)
    await act(() => jest.advanceTimersByTimeAsync(5000))
    expect(restart.state.requests).toBe(1)
    expect([...keyValueStore.state.entries.keys()]).toEqual([userPreferences, restarted])
    fireEvent.press(button)
    await act(() => jest.advanceTimersByTimeAsync(5000))
    expect(restart.state.requests).toBe(2)
  })
})

test('a screen reader speaks the title of a banner, else its text', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  onBanner({ title: 'Saved', children: 'The scene is on your dashboard.' })
  onBanner({ title: <Typography>Offline</Typography>, children: 'Try again later.' })
  onBanner({ children: <Typography>Offline</Typography> })
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Saved', 'Try again later.'])
})
