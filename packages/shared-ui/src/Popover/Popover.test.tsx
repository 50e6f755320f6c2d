import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Platform, Text, View } from 'react-native'
import { NativePlatformProvider, type PlatformContextValue } from '../Platform'
import { Popover, type PopoverProps } from './Popover'

const Modal = jest.fn(({ children }: { children?: ReactNode }) => <View testID="sheet">{children}</View>)
const PositionAwarePortal = jest.fn(({ children }: { children?: ReactNode }) => <View testID="panel">{children}</View>)
const FocusLock = View

const onClose = jest.fn()
beforeEach(() => onClose.mockClear())
const targetRef = { current: null }
const show = (components: object, props: Partial<PopoverProps> = {}) =>
  render(
    <ThemeProvider>
      <NativePlatformProvider components={components as PlatformContextValue['components']} hooks={{}} modules={{}}>
        <Popover visible onClose={onClose} targetRef={targetRef} {...props}>
          <Text>Days</Text>
        </Popover>
      </NativePlatformProvider>
    </ThemeProvider>,
  )

test('a phone shows a sheet, in the colour and with the settings of the caller', () => {
  show(
    { Modal, PositionAwarePortal, FocusLock },
    { backdropStyle: [{ backgroundColor: 'navy' }], avoidKeyboard: false },
  )
  expect(screen.getByTestId('sheet')).toHaveTextContent('Days')
  expect(Modal.mock.lastCall?.[0]).toMatchObject({ backgroundColor: 'navy', avoidKeyboard: false })
  fireEvent.press(screen.getByRole('button', { name: 'close' }))
  expect(onClose).toHaveBeenCalledTimes(1)
})

describe('in a wide browser window', () => {
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'web')
    Object.assign(globalThis, { document: new EventTarget() })
  })
  afterEach(() => {
    jest.restoreAllMocks()
    Reflect.deleteProperty(globalThis, 'document')
  })

  test('a panel stands beside its control and holds nothing while it is hidden', () => {
    show({ Modal, PositionAwarePortal, FocusLock }, { 'aria-label': 'Calendar' })
    expect(screen.getByTestId('panel')).toHaveTextContent('Days')
    expect(screen.getByLabelText('Calendar').props.role).toBe('dialog')
    fireEvent.press(screen.getByRole('button', { name: 'close' }))
    expect(onClose).toHaveBeenCalledTimes(1)
    const position = { placement: 'bottom-start', offset: { skidding: 0, distance: 4 } }
    expect(PositionAwarePortal.mock.lastCall?.[0]).toMatchObject({ targetRef, onClose, ...position })
    show({ Modal, PositionAwarePortal, FocusLock }, { visible: false })
    expect(screen.getByTestId('panel')).toHaveTextContent('')
  })

  test.each([
    ['the app has no panels', { Modal }, {}],
    ['nothing can hold the focus in one', { Modal, PositionAwarePortal }, {}],
    ['the control is unknown', { Modal, PositionAwarePortal, FocusLock }, { targetRef: undefined }],
  ])('it is a sheet when %s', (_why, components, props) => {
    show(components, props)
    expect(screen.getByTestId('sheet')).toHaveTextContent('Days')
  })
})
