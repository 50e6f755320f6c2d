import { createTheme, ThemeProvider, useTheme } from '@habitra/tokens'
import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import {
  toHourInputFormat,
  toHourOutputFormat,
  useHeaderBackgroundColor,
  useHeaderColorIsLight,
  useHeaderTextColor,
  useInputColors,
  useLatest,
  useSwitchColors,
} from '.'

test.each([
  ['the whole day has its own figures', true, 15, 15, 3, 3],
  ['the afternoon begins again at one, and stays the afternoon', false, 15, 3, 4, 16],
  ['noon is twelve, and no afternoon yet', false, 12, 12, 4, 4],
])('hours of a field: %s', (_why, is24Hour, hours, shown, typed, taken) => {
  expect(toHourInputFormat(hours, is24Hour)).toBe(shown)
  expect(toHourOutputFormat(typed, hours, is24Hour)).toBe(taken)
})

const useFieldColors = (isHighlighted: boolean) => ({
  input: useInputColors(isHighlighted),
  half: useSwitchColors(isHighlighted),
  header: useHeaderBackgroundColor(),
  theme: useTheme().colors,
})

test.each(['light', 'dark'] as const)('the colours of a field, %s', (initialMode) => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ThemeProvider initialMode={initialMode}>{children}</ThemeProvider>
  )
  const colorsOf = (isHighlighted: boolean) =>
    renderHook(() => useFieldColors(isHighlighted), { wrapper }).result.current
  const { theme, ...plain } = colorsOf(false)
  const { primary, backgroundRaised, textTitle, skeletonPrimary } = theme
  const isLight = initialMode === 'light'
  expect(plain).toEqual({
    input: { backgroundColor: backgroundRaised, color: textTitle },
    half: { backgroundColor: isLight ? backgroundRaised : 'rgba(0, 0, 0, 0.6)', color: skeletonPrimary },
    header: isLight ? primary : backgroundRaised,
  })
  expect(colorsOf(true)).toMatchObject({
    input: { backgroundColor: primary, color: isLight ? primary : textTitle },
    half: { backgroundColor: primary, color: isLight ? primary : skeletonPrimary },
  })
})

test.each([
  ['#FFD54F', true, 'black'],
  ['#0154AF', false, 'white'],
] as const)('a header in %s has a text that can be read', (primary, isLight, ink) => {
  const theme = createTheme({ name: 'Branded', customColorAliases: () => ({ primary }) })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ThemeProvider initialMode="light" theme={theme}>
      {children}
    </ThemeProvider>
  )
  const useHeader = () => ({ isLight: useHeaderColorIsLight(), text: useHeaderTextColor(), theme: useTheme().colors })
  const { result } = renderHook(useHeader, { wrapper })
  expect(result.current).toMatchObject({ isLight, text: result.current.theme[ink] })
})

test('an old callback reaches the value of the last drawing', () => {
  const { result, rerender } = renderHook(({ value }: { value: number }) => useLatest(value), {
    initialProps: { value: 1 },
  })
  const { current: reference } = result
  rerender({ value: 2 })
  expect(result.current).toBe(reference)
  expect(reference.current).toBe(2)
})
