import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { NativePlatformProvider } from '@habitra/shared-ui'
import { Modal } from '../Modal'
import { AlertDialog, ConfirmDialog, PromptDialog } from '.'

const onClose = jest.fn()
const onConfirm = jest.fn()
const onChangeChecked = jest.fn()
beforeEach(() => jest.resetAllMocks())

const inPlatform = (dialog: ReactElement) => (
  <ThemeProvider>
    <NativePlatformProvider components={{ Modal }} hooks={{}} modules={{}}>
      {dialog}
    </NativePlatformProvider>
  </ThemeProvider>
)
const show = (dialog: ReactElement) => render(inPlatform(dialog))
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })))
const tick = () => fireEvent.press(screen.getByRole('checkbox', { name: 'Don’t show again' }))

const common = { title: 'Log Out', visible: true, onClose }
const withBox = { ...common, onChangeChecked, checkboxLabel: 'Don’t show again' }

test('a ticked box is reported by going on, not by leaving', async () => {
  show(<AlertDialog {...withBox} />)
  await press('Ok')
  expect(onChangeChecked).not.toHaveBeenCalled()
  tick()
  await press('Ok')
  expect(onClose).toHaveBeenCalledTimes(2)
  expect(onChangeChecked).toHaveBeenCalledWith(true)

  onChangeChecked.mockReset()
  show(<ConfirmDialog {...withBox} onConfirm={onConfirm} />)
  tick()
  await press('Cancel')
  await press('Confirm')
  expect(onConfirm).toHaveBeenCalledTimes(1)
  expect(onChangeChecked).not.toHaveBeenCalled()
})

test.each([ConfirmDialog, PromptDialog])('confirming again waits for the end of the request', async (Dialog) => {
  let end = () => {}
  onConfirm.mockImplementation(() => new Promise<void>((resolve) => (end = resolve)))
  show(<Dialog {...withBox} onConfirm={onConfirm} />)
  tick()
  await press('Confirm')
  await press('Confirm')
  expect(onConfirm).toHaveBeenCalledTimes(1)
  expect(onChangeChecked).toHaveBeenCalledTimes(1)
  await act(async () => end())
  await press('Confirm')
  expect(onConfirm).toHaveBeenCalledTimes(2)
})

test('a second return key sends nothing more while the prompt goes', async () => {
  const prompt = (visible: boolean) =>
    inPlatform(<PromptDialog {...common} visible={visible} inputLabel="Name" onConfirm={onConfirm} />)
  const { rerender } = render(prompt(true))
  const pressReturn = () =>
    act(async () => fireEvent(screen.getByLabelText('Name'), 'submitEditing', { nativeEvent: {} }))
  await pressReturn()
  rerender(prompt(false))
  await pressReturn()
  expect(onConfirm).toHaveBeenCalledTimes(1)
})

test('a running request closes both ways, a loading button only its own', () => {
  show(<ConfirmDialog {...common} onConfirm={onConfirm} confirmButtonDisabled />)
  for (const button of screen.getAllByRole('button')) expect(button).toBeDisabled()
  show(<ConfirmDialog {...common} onConfirm={onConfirm} confirmButtonLoading />)
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityState.disabled)).toEqual([true, false])
})

test('a prompt hands over what was typed and starts afresh, by button and by return key', async () => {
  const input = () => screen.getByLabelText('Name')
  show(<PromptDialog {...common} inputLabel="Name" defaultInputValue="Hall" onConfirm={onConfirm} />)
  fireEvent.changeText(input(), 'Attic')
  await press('Confirm')
  expect(input().props.value).toBe('Hall')
  fireEvent.changeText(input(), 'Cellar')
  await act(async () => fireEvent(input(), 'submitEditing', { nativeEvent: {} }))
  expect(onConfirm.mock.calls).toEqual([['Attic'], ['Cellar']])

  fireEvent.changeText(input(), 'Attic')
  await press('Cancel')
  expect(input().props.value).toBe('Hall')
  expect(onConfirm).toHaveBeenCalledTimes(2)
})

test('a prompt that is opened again asks about the latest value', async () => {
  const prompt = (name: string) =>
    inPlatform(<PromptDialog {...common} inputLabel="Name" defaultInputValue={name} onConfirm={onConfirm} />)
  const { rerender } = render(prompt('Night'))
  fireEvent.changeText(screen.getByLabelText('Name'), 'Evening')
  await press('Confirm')
  rerender(prompt('Evening'))
  await press('Confirm')
  expect(onConfirm.mock.calls).toEqual([['Evening'], ['Evening']])
})
