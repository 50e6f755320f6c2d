import { createTheme, ThemeProvider, type ThemeMode } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Banner, BannerAction, BannerTitle, type BannerColor } from '.'
import { PressableOpacity } from '../PressableOpacity'

const theme = createTheme({ name: 'Test' })

test.each<[string, BannerColor, ThemeMode, keyof ReturnType<typeof theme>['colors']]>([
  ['its own colour', 'success', 'light', 'successText'],
  ['that of texts on a light ground', 'green', 'dark', 'textTitleInverse'],
  ['one that can be read on dark red', 'error', 'dark', 'error200'],
  ['the usual one on other grounds', 'teal', 'dark', 'textTitle'],
])('what stands in a banner gets %s', (_why, color, mode, expected) => {
  render(
    <ThemeProvider theme={theme} initialMode={mode}>
      <Banner title="Title" color={color} bottomDetail={<BannerAction label="Undo" onPress={jest.fn()} />} />
      <BannerTitle>Outside</BannerTitle>
    </ThemeProvider>,
  )
  const { colors } = theme(mode, 'android')
  const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color
  expect(['Title', 'Undo', 'Outside'].map(colorOf)).toEqual([colors[expected], colors[expected], colors.textTitle])
})

test('two taps on the cross press nothing that the banner covered', () => {
  const [onClose, onUnlock] = [jest.fn(), jest.fn()]
  render(
    <ThemeProvider theme={theme}>
      <Banner title="Title" color="success" onClose={onClose} />
      <PressableOpacity role="button" aria-label="Unlock" onPress={onUnlock} />
    </ThemeProvider>,
  )
  const tap = (name: string, timestamp: number) =>
    fireEvent.press(screen.getByRole('button', { name }), { nativeEvent: { timestamp } })
  tap('close', 1000)
  tap('Unlock', 1200)
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(onUnlock).not.toHaveBeenCalled()
})
