import { ThemeProvider } from '@habitra/tokens'
import { render, screen } from '@testing-library/react-native'
import { SearchInput } from '../SearchInput'
import { TextInputField } from '../TextInputField'
import { VerificationInput } from '../VerificationInput'

test.each([
  ['a text', <TextInputField key="text" label="Field" />],
  ['a search', <SearchInput key="search" textInputProps={{ 'aria-label': 'Field' }} onClearInput={() => {}} />],
  ['a code', <VerificationInput key="code" aria-label="Field" value="" onChange={() => {}} />],
])("an iPhone's keyboard for %s is as dark as the app, whatever the phone is", (_what, field) => {
  render(<ThemeProvider initialMode="dark">{field}</ThemeProvider>)
  expect(screen.getByLabelText('Field').props.keyboardAppearance).toBe('dark')
})
