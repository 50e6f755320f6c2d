/*
 * Checks the banner's text colour against the theme, then the provider's rule of one banner at a
 * time. The second test drives the provider through its hook and follows a banner being replaced,
 * dismissed and succeeded by another.
 */
import { createTheme, ThemeProvider, type ThemeMode } from '@habitra/tokens'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { StatusBanner, StatusBannerProvider, useStatusBanner, type StatusBannerProps } from '.'

const theme = createTheme({ name: 'Test' })

// The last column names a theme colour, resolved below for the same mode. The second row shows
// that `type` alone does not darken the text; only `status` does.
test.each<[string, Partial<StatusBannerProps>, ThemeMode, keyof ReturnType<typeof theme>['colors']]>([
  ['white on the usual grey', {}, 'light', 'white'],
  ['white where only the type warns', { type: 'warning' }, 'light', 'white'],
  ['dark on a warning', { type: 'error', status: 'warning' }, 'light', 'gray900'],
  ['dark in the dark mode', { status: 'error' }, 'dark', 'gray900'],
])('the text is %s', (_why, props, mode, color) => {
  render(
    <ThemeProvider theme={theme} initialMode={mode}>
      <StatusBanner title="Hub" {...props} />
    </ThemeProvider>,
  )
  const { colors } = theme(mode, 'android')
  expect(StyleSheet.flatten(screen.getByText('Hub').props.style).color).toBe(colors[color])
})

test('one banner shows at a time, until it is dismissed', () => {
  const { result } = renderHook(useStatusBanner, {
    wrapper: ({ children }) => (
      <ThemeProvider>
        <StatusBannerProvider>{children}</StatusBannerProvider>
      </ThemeProvider>
    ),
  })
  const { addStatusBanner } = result.current
  const replaced = jest.fn()
  act(() => addStatusBanner({ title: 'Saved', onDismiss: replaced }))
  // Takes the place of 'Saved' without calling that banner's `onDismiss`. Its own `onDismiss` adds
  // a successor, which would be lost if the provider cleared the state after the callback.
  act(() => addStatusBanner({ title: 'Offline', onDismiss: () => addStatusBanner({ title: 'Still offline' }) }))
  expect(screen.queryByText('Saved')).toBeNull()

  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }))
  expect(screen.queryByText('Offline')).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }))
  expect(screen.queryByText('Still offline')).toBeNull()
  expect(replaced).not.toHaveBeenCalled()
})
