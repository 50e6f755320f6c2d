import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { NumberInputField, type NumberInputFieldProps } from './NumberInputField'

const reported = jest.fn()
afterEach(() => reported.mockClear())

function Field({ textInputProps, ...props }: NumberInputFieldProps) {
  const [value, setValue] = useState(textInputProps?.value)
  const onChangeText = (next: typeof value) => {
    reported(next)
    setValue(next)
  }
  return <NumberInputField label="Count" {...props} textInputProps={{ value, onChangeText }} />
}

const show = (props: NumberInputFieldProps = {}) => render(<Field {...props} />, { wrapper: ThemeProvider })
const input = () => screen.getByLabelText('Count')

/** Each text is what stands in the field after one more key. */
function type(...texts: string[]) {
  fireEvent(input(), 'focus', {})
  for (const text of texts) fireEvent.changeText(input(), text)
}

test.each<[string, NumberInputFieldProps, string[], string, number | string | undefined]>([
  ['a half-typed decimal stays', {}, ['1', '1.'], '1.', 1],
  ['a lone minus is no number yet', {}, ['-'], '-', undefined],
  ['a pasted number loses what is none', {}, ['$1,234.5.6 or so'], '1234.5', 1234.5],
  ['whole numbers take no decimal sign', { decimal: false }, ['1.5'], '15', 15],
  ['zeros in front go', {}, ['0', '00', '007'], '7', 7],
  ['but stay in a code, which is a text', { preserveLeadingZeros: true }, ['007'], '007', '007'],
  ['a digit that passes the maximum is refused', { maxValue: 100 }, ['10', '100', '1000'], '100', 100],
  ['a first digit below the minimum is on its way', { minValue: 10 }, ['1', '15'], '15', 15],
  ['0 is no limit', { minValue: 0, maxValue: 0 }, ['-5'], '-5', -5],
])('%s', (_why, props, keys, text, value) => {
  show(props)
  type(...keys)
  expect(input().props.value).toBe(text)
  expect(reported).toHaveBeenLastCalledWith(value)
})

test.each([
  ['a number below the minimum', 'left', '7', 'blur'],
  ['a number below the minimum', 'sent', '7', 'submitEditing'],
  ['a minus alone', 'left', '-', 'blur'],
])('%s is never reported, and gone from the field when it is %s', (_what, _how, text, event) => {
  show({ minValue: 10, textInputProps: { value: 72 } })
  type(text)
  expect(reported).toHaveBeenLastCalledWith(undefined)
  fireEvent(input(), event, { nativeEvent: {} })
  expect(input().props.value).toBe('')
  expect(reported).toHaveBeenLastCalledWith(undefined)
})

test('its buttons step within the limits, starting from what is typed', () => {
  show({ stepper: true, minValue: 10, maxValue: 12 })
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
  press('increase') // 1 is too small.
  expect(reported).not.toHaveBeenCalled()
  type('11')
  press('increase')
  press('increase')
  expect(reported).toHaveBeenLastCalledWith(12)
  expect(input().props.value).toBe('12')
})

test('a value emptied from outside leaves nothing on screen', () => {
  const field = (value?: number) => <NumberInputField label="Count" textInputProps={{ value }} />
  render(field(5), { wrapper: ThemeProvider })
  screen.rerender(field())
  expect(input().props.value).toBe('')
})
