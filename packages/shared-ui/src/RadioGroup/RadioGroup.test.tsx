import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { RadioGroup, type RadioGroupProps } from './RadioGroup'

const onChange = jest.fn()
beforeEach(() => onChange.mockReset())

const items = [
  { label: 'Hall', value: 1 },
  { label: 'Attic', value: 2, disabled: true },
]
const show = (props: Partial<RadioGroupProps<unknown>>) =>
  render(<RadioGroup name="room" items={items} onChange={onChange} {...props} />, { wrapper: ThemeProvider })
const radio = (name: string) => screen.getByRole('radio', { name })

test.each([undefined, 'horizontalCard', 'verticalCard'] as const)(
  'as "%s" each press reports its item',
  (radioType) => {
    show({ radioType, value: 1 })
    expect(radio('Hall')).toBeChecked()
    fireEvent.press(radio('Hall'))
    fireEvent.press(screen.getByText('Hall'))
    fireEvent.press(radio('Attic'))
    fireEvent.press(screen.getByText('Attic'))
    expect(onChange.mock.calls).toEqual([[1], [1]])

    onChange.mockReset()
    show({ radioType, value: '1', disabled: true })
    expect(radio('Hall')).not.toBeChecked()
    fireEvent.press(radio('Hall'))
    fireEvent.press(screen.getByText('Hall'))
    expect(onChange).not.toHaveBeenCalled()
  },
)

test.each<[string, Partial<RadioGroupProps<unknown>>, string[]]>([
  ['a required group says so', { required: true }, ['Required']],
  ['an error stands in place of it', { required: true, error: 'Choose one' }, ['Choose one']],
  ['a disabled group asks for nothing', { required: true, error: 'Choose one', disabled: true }, []],
])('%s', (_why, props, texts) => {
  show(props)
  expect(screen.queryAllByText(/Required|Choose one/).map(({ props }) => props.children)).toEqual(texts)
})
