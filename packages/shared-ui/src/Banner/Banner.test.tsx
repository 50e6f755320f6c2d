import { createTheme, ThemeProvider, type ThemeMode } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Banner, BannerAction, BannerTitle, type BannerColor } from '.'
import { Switch } from '../Switch'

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

test('two taps on the cross switch nothing that the banner covered, and a switch takes two taps of its own', () => {
  const [onClose, onSwitch] = [jest.fn(), jest.fn()]
  render(
    <ThemeProvider theme={theme}>
      <Banner title="Title" color="success" onClose={onClose} />
      <Switch label="Lamp" onValueChange={onSwitch} />
    </ThemeProvider>,
  )
  const tap = (role: 'button' | 'checkbox', timestamp: number) =>
    fireEvent.press(screen.getByRole(role), { nativeEvent: { timestamp, pageX: 50, pageY: 50 } })
  tap('button', 1000)
  tap('checkbox', 1200)
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(onSwitch).not.toHaveBeenCalled()
  tap('checkbox', 2000)
  tap('checkbox', 2200)
  expect(onSwitch).toHaveBeenCalledTimes(2)
})
