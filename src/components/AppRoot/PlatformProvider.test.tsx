import { PasswordInputField, RecordBoundary, ThemeProvider, Typography } from '@habitra/native-ui'
import { skipToken, useQuery } from '@tanstack/react-query'
import { render, screen } from '@testing-library/react-native'
import { Activity } from 'react'
import { PlatformProvider } from '.'
import { resetBridges } from '../../bridges/fakes'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { language } from '../../bridges/language/fake'
import { client } from '../../utils/queryClient'
import { TestProviders } from '../../utils/testProviders'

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

const Card = () => <Typography>{useQuery<string>({ queryKey: ['door'], queryFn: skipToken }).data}</Typography>

test('a card that cannot be drawn is reported once, and drawn when what it reads has been replaced', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  client.setQueryData(['door'], { name: 'Front' })
  render(
    <RecordBoundary record={{ type: 'device', id: 7 }}>
      <Card />
    </RecordBoundary>,
    { wrapper: TestProviders },
  )
  client.setQueryData(['door'], { name: 'Back' })
  await new Promise((resolve) => setTimeout(resolve))
  expect(crashReporting.state.reports).toEqual([{ report: expect.any(Error), extras: { type: 'device', id: 7 } }])
  client.setQueryData(['door'], 'Front')
  expect(await screen.findByText('Front')).toBeTruthy()
})

test('so it is when that happens while its screen is covered', () => {
  jest.spyOn(console, 'error').mockImplementation()
  client.setQueryData(['door'], { name: 'Front' })
  const screenThatIs = (mode: 'visible' | 'hidden') => (
    <Activity mode={mode}>
      <RecordBoundary record={undefined}>
        <Card />
      </RecordBoundary>
    </Activity>
  )
  const { rerender } = render(screenThatIs('visible'), { wrapper: TestProviders })
  rerender(screenThatIs('hidden'))
  client.setQueryData(['door'], 'Front')
  rerender(screenThatIs('visible'))
  expect(screen.getByText('Front')).toBeTruthy()
})
