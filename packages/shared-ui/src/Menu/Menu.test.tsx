import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import { NativePlatformProvider, type ModalProps } from '../Platform'
import { Menu } from './Menu'

const Modal = ({ children }: ModalProps) => <View>{children}</View>
const calls: string[] = []
const note = (what: string) => () => void calls.push(what)
const navigate = (route: string) => void calls.push(`open ${route}`)

const menu = (visible: boolean) => (
  <ThemeProvider>
    <NativePlatformProvider components={{ Modal }} hooks={{ useNavigation: () => ({ navigate }) }} modules={{}}>
      <Menu
        visible={visible}
        onClose={note('close')}
        options={[
          { label: 'Codes', to: 'Access', onPress: note('codes') },
          { label: 'Rename', render: <Text>New name</Text> },
        ]}
      />
    </NativePlatformProvider>
  </ThemeProvider>
)
const press = (name: string) => fireEvent.press(screen.getByRole('menuitem', { name }))

test('on a phone the menu closes before the screen of its option opens', () => {
  jest.useFakeTimers()
  render(menu(true))
  press('Codes')
  expect(calls.splice(0)).toEqual(['close'])
  act(() => jest.advanceTimersByTime(500))
  expect(calls.splice(0)).toEqual(['open Access', 'codes'])
})

test('a menu that is opened again shows its options', () => {
  render(menu(true))
  press('Rename')
  expect(calls).toEqual([])
  screen.rerender(menu(false))
  expect(screen.getByText('New name')).toBeOnTheScreen()
  screen.rerender(menu(true))
  expect(screen.getByRole('menuitem', { name: 'Codes' })).toBeOnTheScreen()
})
