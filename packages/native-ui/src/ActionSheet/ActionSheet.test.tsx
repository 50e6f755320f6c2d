import {
  ActionSheetProviderBase,
  NativePlatformProvider,
  Pressable,
  useActionSheet,
  type ActionSheetAction,
} from '@habitra/shared-ui'
import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions, Text } from 'react-native'
import { Modal } from '../Modal'

const heat = jest.fn<void, Parameters<ActionSheetAction['onPress']>>()
const actions = [{ label: 'Emergency heat', onPress: heat }]

function Trigger({ name }: { name: string }) {
  const { buttonProps } = useActionSheet({ description: `${name} options`, actions })
  return (
    <Pressable role="button" {...buttonProps}>
      <Text>{name}</Text>
    </Pressable>
  )
}

/** Lets the sheet come in or go out. */
const settle = () => act(() => jest.advanceTimersByTime(3000))
const press = (name: string) => fireEvent.press(screen.getByText(name))
const isOpen = (name: string) => screen.queryByText(`${name} options`) !== null

beforeAll(() => Dimensions.set({ window: { width: 390, height: 800, scale: 2, fontScale: 1 } }))
beforeEach(() => {
  jest.useFakeTimers()
  heat.mockReset()
  render(
    <ThemeProvider>
      <NativePlatformProvider components={{ Modal }} hooks={{}} modules={{}}>
        <ActionSheetProviderBase>
          <Trigger name="Hall" />
          <Trigger name="Kitchen" />
        </ActionSheetProviderBase>
      </NativePlatformProvider>
    </ThemeProvider>,
  )
})

test('an action runs and leaves the sheet open unless it closes it', () => {
  press('Hall')
  settle()
  press('Emergency heat')
  settle()
  expect(isOpen('Hall')).toBe(true)
  heat.mockImplementation(({ onClose }) => onClose())
  press('Emergency heat')
  press('Emergency heat') // Too late: the sheet is on its way out.
  settle()
  expect(heat).toHaveBeenCalledTimes(2)
  expect(isOpen('Hall')).toBe(false)
})

test('another trigger takes the sheet over; a sheet opened again while it closes stays', () => {
  press('Hall')
  settle()
  press('Kitchen')
  expect([isOpen('Hall'), isOpen('Kitchen')]).toEqual([false, true])
  press('Cancel')
  act(() => jest.advanceTimersByTime(20))
  expect(isOpen('Kitchen')).toBe(true)
  press('Hall')
  press('Kitchen')
  settle()
  expect([isOpen('Hall'), isOpen('Kitchen')]).toEqual([false, true])
})

test('the back button closes the sheet', () => {
  press('Hall')
  fireEvent(screen.getByText('Hall options'), 'requestClose')
  settle()
  expect(isOpen('Hall')).toBe(false)
})
