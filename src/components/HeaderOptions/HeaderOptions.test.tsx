import { Form } from '@habitra/forms'
import { Pencil } from '@habitra/icons'
import { Typography } from '@habitra/native-ui'
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { useHeaderLeftBack, useHeaderLeftButton, useHeaderRightButton } from '.'
import { useHeaderRightSubmit } from '../HeaderSubmit'
import { TestProviders } from '../../utils/testProviders'
import { createStackNavigator, type HeaderProps } from '../navigation'

const { Navigator, Screen } = createStackNavigator()

const header = ({ options: { headerLeft, headerRight } }: HeaderProps) => (
  <>
    {headerLeft?.({})}
    {headerRight?.({})}
  </>
)

const NoMessages = () => <Typography>No messages</Typography>

/** Opens a screen above "Home" whose header the given view sets. */
function open(view: () => ReactNode, inbox: () => ReactNode = NoMessages) {
  const state = { index: 1, routes: [{ name: 'Home' }, { name: 'Device' }] }
  render(
    <TestProviders>
      <NavigationContainer initialState={state}>
        <Navigator screenOptions={{ header }}>
          <Screen name="Home">{() => <Typography>Home</Typography>}</Screen>
          <Screen name="Inbox" component={inbox} />
          <Screen name="Device" component={view} />
        </Navigator>
      </NavigationContainer>
    </TestProviders>,
  )
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }), { defaultPrevented: false })

test('the button on the left goes back by itself, or does what it is told', () => {
  const onPress = jest.fn()
  open(function Device() {
    useHeaderLeftBack({ onPress, 'aria-label': 'Leave' })
    return null
  })
  press('Navigate back')
  expect(onPress).toHaveBeenCalledTimes(1)
  screen.unmount()
  open(function Device() {
    useHeaderLeftBack({})
    return <Typography>Lock</Typography>
  })
  press('Navigate back')
  expect(screen.queryByText('Lock')).toBeNull()
})

test('two taps on the arrow close one page, though the second comes before that has gone', () => {
  open(
    function Device() {
      useHeaderRightButton({ icon: Pencil, 'aria-label': 'Messages', route: 'Inbox' })
      return <Typography>Lock</Typography>
    },
    function Inbox() {
      useHeaderLeftBack({})
      return <NoMessages />
    },
  )
  press('Messages')
  act(() => {
    press('Navigate back')
    press('Navigate back')
  })
  expect(screen.queryByText('No messages')).toBeNull()
  expect(screen.getByText('Lock')).toBeTruthy()
})

test('where no button leads back, a phone shows none of its own either', () => {
  open(function SabbathMode() {
    useHeaderLeftButton(null)
    return null
  })
  const headers = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNSScreenStackHeaderConfig')
  expect(headers.at(-1)?.props.hideBackButton).toBe(true)
})

test('a button can open a screen, unless its own handler has seen to the press', () => {
  const onPress = jest.fn()
  open(function Device() {
    useHeaderLeftButton(null)
    useHeaderRightButton({ icon: Pencil, 'aria-label': 'Messages', route: 'Inbox', onPress })
    return null
  })
  expect(screen.getAllByRole('button')).toHaveLength(1)
  fireEvent.press(screen.getByRole('button'), { defaultPrevented: true })
  expect(screen.queryByText('No messages')).toBeNull()
  press('Messages')
  expect(screen.getByText('No messages')).toBeTruthy()
  expect(onPress).toHaveBeenCalledTimes(2)
})

test.each([
  ['the second half of a double click', { detail: 2 }, 0],
  ['the second half of a double tap on a phone', { timestamp: 1 }, 0],
  ['a click of its own', { detail: 1 }, 1],
  ['a key or a screen reader', {}, 1],
])('a button that has just come to stand where another was, pressed by %s', (_why, nativeEvent, presses) => {
  const onPress = jest.fn()
  open(
    function Device() {
      useHeaderRightButton({ icon: Pencil, 'aria-label': 'Next', route: 'Inbox' })
      return null
    },
    function Inbox() {
      useHeaderRightButton({ icon: Pencil, 'aria-label': 'Save', onPress })
      return null
    },
  )
  press('Next')
  fireEvent.press(screen.getByRole('button', { name: 'Save' }), { nativeEvent })
  expect(onPress).toHaveBeenCalledTimes(presses)
  // Whoever goes on pressing means this one.
  fireEvent.press(screen.getByRole('button', { name: 'Save' }), { nativeEvent: { ...nativeEvent } })
  expect(onPress).toHaveBeenCalledTimes(presses + 1)
})

test('a button takes no second press while the first is being carried out', async () => {
  let finish: () => void = () => undefined
  const onPress = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)))
  open(function Contacts() {
    useHeaderLeftButton(null)
    useHeaderRightButton({ icon: Pencil, 'aria-label': 'Import', onPress })
    return null
  })
  press('Import')
  press('Import')
  expect(onPress).toHaveBeenCalledTimes(1)
  await act(async () => finish())
  press('Import')
  expect(onPress).toHaveBeenCalledTimes(2)
})

test('the form’s button submits it, once at a time', async () => {
  let finish: () => void = () => undefined
  const onSubmit = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)))
  const Submit = () => {
    useHeaderRightSubmit({ accessibilityHint: 'Saves the code' })
    return null
  }
  open(() => (
    <Form initialValues={{}} onSubmit={onSubmit}>
      <Submit />
    </Form>
  ))
  await act(async () => press('Save changes'))
  await act(async () => press('Save changes'))
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(screen.getByHintText('Saves the code')).toBeTruthy()
  await act(async () => finish())
  await act(async () => press('Save changes'))
  expect(onSubmit).toHaveBeenCalledTimes(2)
})
