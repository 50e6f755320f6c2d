import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { NavigationContainer } from '@react-navigation/native'
import { PlatformProvider } from '../../../components/AppRoot'
import { TestProviders } from '../../../utils/testProviders'
import { MfaPrompt } from './MfaPrompt'

const onSubmit = jest.fn(async (_values: { code: string }) => false)
const onCancel = jest.fn()

beforeEach(() => {
  jest.clearAllMocks()
  render(
    <NavigationContainer>
      <PlatformProvider>
        <TestProviders>
          <MfaPrompt visible onSubmit={onSubmit} onCancel={onCancel} />
        </TestProviders>
      </PlatformProvider>
    </NavigationContainer>,
  )
})

const cells = () => screen.getByLabelText(/6-digit/)
const recoveryCode = () => screen.getByLabelText('Recovery Code')
const type = (field: typeof cells, text: string) => act(async () => fireEvent.changeText(field(), text))
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))

test('the sixth digit sends the code; a refused one leaves empty cells and says so until the next digit', async () => {
  await type(cells, '12345')
  await type(cells, '1234567') // Pasted, and too long.
  expect(cells().props.value).toBe('12345')
  expect(onSubmit).not.toHaveBeenCalled()
  await type(cells, '123 456') // As the authenticator app shows it.
  expect(onSubmit.mock.calls[0]?.[0]).toEqual({ code: '123456' })
  expect(cells().props.value).toBe('')
  screen.getByText('Invalid code, please try again')
  await type(cells, '1')
  expect(screen.queryByText('Invalid code, please try again')).toBeNull()
})

test('on a phone, which tells of the caret together with the text, each digit follows the last', async () => {
  await act(async () => {
    const { onChangeText, onSelectionChange } = cells().props
    onChangeText('1')
    onSelectionChange({ nativeEvent: { selection: { start: 1, end: 1 } } })
  })
  expect(cells().props.selection).toBeUndefined()
})

test('a code that reached nobody stays, and is not called invalid', async () => {
  onSubmit.mockRejectedValueOnce(new Error('Network Error'))
  await type(cells, '123456')
  screen.getByText(/couldn’t connect to our servers/)
  expect(cells().props.value).toBe('123456')
  await press('Authenticate')
  expect(onSubmit).toHaveBeenCalledTimes(2)
  screen.getByText('Invalid code, please try again')
})

test('a code on its way can be given up', async () => {
  onSubmit.mockReturnValueOnce(new Promise(() => undefined))
  await type(cells, '123456')
  await press('Cancel')
  expect(onCancel).toHaveBeenCalledTimes(1)
})

test('what was typed stays when the kind of code changes; the next question starts with the app again', async () => {
  await type(cells, '123')
  await press('Use a recovery code instead')
  expect(recoveryCode().props.value).toBe('123')
  await type(recoveryCode, '')
  await press('Authenticate')
  screen.getByText('Code is required')
  expect(onSubmit).not.toHaveBeenCalled()
  await press('Cancel')
  expect(onCancel).toHaveBeenCalled()
  cells()
})
