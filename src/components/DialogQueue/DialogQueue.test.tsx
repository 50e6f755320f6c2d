import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { TestProviders } from '../../utils/testProviders'
import { PlatformProvider } from '../AppRoot'
import { DialogContextProvider, useDialog } from '.'

const Wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <PlatformProvider>
      <TestProviders>
        <DialogContextProvider>{children}</DialogContextProvider>
      </TestProviders>
    </PlatformProvider>
  </NavigationContainer>
)

beforeEach(() => jest.useFakeTimers())

const pass = (time: number) => act(async () => jest.advanceTimersByTime(time))
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })))
const isAsked = (title: string) => screen.queryByText(title) !== null

test('questions are asked one after the other, and each gets its own answer', async () => {
  const { result } = renderHook(useDialog, { wrapper: Wrapper })
  const { confirm } = result.current
  const answers: string[] = []
  const ask = (title: string, delay?: number) =>
    act(async () => void confirm({ title, delay }).then((answer) => answers.push(`${title} ${answer}`)))

  await ask('Lock?')
  await ask('Arm?', 1000)
  await pass(0)
  expect([isAsked('Lock?'), isAsked('Arm?')]).toEqual([true, false])
  expect(result.current.confirm).toBe(confirm)

  await press('Confirm')
  await pass(999)
  expect([isAsked('Lock?'), isAsked('Arm?')]).toEqual([false, false])
  await pass(1)
  await press('Cancel')
  expect(answers).toEqual(['Lock? true', 'Arm? false'])
  expect(isAsked('Arm?')).toBe(false)
})

test('outside its provider it says what is missing', () => {
  jest.spyOn(console, 'error').mockImplementation()
  expect(() => renderHook(useDialog)).toThrow(
    'useContext(DialogContext) hook must be called in a component that descends from a DialogContext Provider',
  )
  jest.restoreAllMocks()
})
