import { PasswordInputField, ThemeProvider } from '@habitra/native-ui'
import { render, screen } from '@testing-library/react-native'
import { PlatformProvider } from '.'
import { resetBridges } from '../../bridges/fakes'
import { language } from '../../bridges/language/fake'

afterEach(resetBridges)

test("the kit's own texts are in the language of the app, and a caller's text comes first", () => {
  const fields = (
    <ThemeProvider>
      <PasswordInputField required />
      <PasswordInputField required requiredText="" accessibilityLabelShow="Ver" />
    </ThemeProvider>
  )
  const expectTexts = (required: string, showPassword: string) => {
    expect(screen.getAllByText(required)).toHaveLength(1)
    expect(screen.getByRole('button', { name: showPassword })).toBeTruthy()
    expect(screen.getByRole('button', { name: 'Ver' })).toBeTruthy()
  }
  render(fields)
  expectTexts('Required', 'show password')

  language.state.tag = 'es-US'
  render(<PlatformProvider>{fields}</PlatformProvider>)
  expectTexts('Requerido', 'Mostrar contraseña')
})
