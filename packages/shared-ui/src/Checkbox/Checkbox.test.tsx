import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen, within } from '@testing-library/react-native'
import { Checkbox, type CheckboxProps } from './Checkbox'
import { CheckboxGroup } from './CheckboxGroup'

const onChange = jest.fn()
beforeEach(() => onChange.mockReset())

const show = (props: CheckboxProps) =>
  render(<Checkbox label="Terms" onChangeChecked={onChange} {...props} />, { wrapper: ThemeProvider })
const box = () => screen.getByRole('checkbox', { name: 'Terms' })

test.each<[string, CheckboxProps['checked'], boolean]>([
  ['off goes on', false, true],
  ['on goes off', true, false],
  ['partly on goes on', 'mixed', true],
])('%s, by box and by label', (_why, checked, next) => {
  show({ checked })
  fireEvent.press(box())
  fireEvent.press(screen.getByText('Terms'))
  expect(onChange.mock.calls).toEqual([[next], [next]])
})

test('a disabled checkbox does nothing and asks for nothing', () => {
  show({ checked: false, required: true, error: 'Accept first' })
  expect(box().props.accessibilityHint).toBe('Accept first')
  expect(screen.getByText('Accept first')).toBeOnTheScreen()

  show({ checked: false, required: true, error: 'Accept first', disabled: true })
  fireEvent.press(box())
  fireEvent.press(screen.getByText('Terms'))
  expect(onChange).not.toHaveBeenCalled()
  expect(box()).toBeDisabled()
  expect(screen.queryByText(/Required|Accept/)).toBeNull()
})

test('what is wrong is read out: it comes into a line that was there before', () => {
  const { rerender } = show({ checked: false })
  const line = screen.UNSAFE_getByProps({ 'aria-live': 'polite' })
  rerender(<Checkbox label="Terms" checked={false} onChangeChecked={onChange} error="Accept first" />)
  expect(within(line).getByText('Accept first')).toBeTruthy()
})

test.each<[string, string[] | undefined, string, string[]]>([
  ['the first choice makes the list', undefined, 'Hall', ['h']],
  ['a choice goes to the end of the list', ['h'], 'Attic', ['h', 'a']],
  ['unchecking takes out every copy', ['a', 'h', 'a'], 'Attic', ['h']],
])('%s', (_why, value, pressed, next) => {
  const items = [
    { label: 'Attic', value: 'a' },
    { label: 'Hall', value: 'h' },
  ]
  render(<CheckboxGroup name="rooms" items={items} value={value} onChange={onChange} />, { wrapper: ThemeProvider })
  fireEvent.press(screen.getByRole('checkbox', { name: pressed }))
  expect(onChange).toHaveBeenCalledWith(next)
})
