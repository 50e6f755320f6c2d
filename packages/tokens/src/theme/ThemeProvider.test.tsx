import { act, render } from '@testing-library/react-native'
import { useColorScheme } from 'react-native'
import { corvel, createTheme, ThemeProvider, useTheme, type ThemeContextValue } from '..'

const draw = jest.fn<void, [ThemeContextValue]>()

function View() {
  draw(useTheme())
  return null
}

const view = <View />
const theme = () => draw.mock.lastCall?.[0] as ThemeContextValue
const shown = () => [theme().name, theme().mode, theme().colorByMode('black', 'white')].join(' ')

const setPhoneTo = (scheme: 'light' | 'dark') => jest.mocked(useColorScheme).mockReturnValue(scheme)

beforeEach(() => {
  draw.mockClear()
  setPhoneTo('light')
})

test('the phone’s setting counts as long as the app sets no mode', () => {
  const { rerender } = render(<ThemeProvider>{view}</ThemeProvider>)
  expect(shown()).toBe('habitra light #000000')
  setPhoneTo('dark')
  rerender(<ThemeProvider>{view}</ThemeProvider>)
  expect(shown()).toBe('habitra dark #FFFFFF')
  rerender(<ThemeProvider initialMode="light">{view}</ThemeProvider>)
  expect(shown()).toBe('habitra light #000000')
  rerender(<ThemeProvider>{view}</ThemeProvider>)
  expect(shown()).toBe('habitra dark #FFFFFF')
})

test('another theme stays when the mode changes', () => {
  render(<ThemeProvider>{view}</ThemeProvider>)
  act(() => theme().setTheme(corvel))
  act(() => theme().setMode('dark'))
  expect(shown()).toBe('corvel dark #FFFFFF')
})

test('a theme is built once for each mode, and its views draw again only when it changes', () => {
  const factory = jest.fn(createTheme({ name: 'Test' }))
  const { rerender } = render(<ThemeProvider theme={factory}>{view}</ThemeProvider>)
  rerender(<ThemeProvider theme={factory}>{view}</ThemeProvider>)
  expect(draw).toHaveBeenCalledTimes(1)
  act(() => theme().setMode('dark'))
  act(() => theme().setMode('light'))
  expect(draw).toHaveBeenCalledTimes(3)
  expect(factory).toHaveBeenCalledTimes(2)
})
