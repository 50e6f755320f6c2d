/*
 * Renders a slider at 40 and checks what stands at its end: the value, a view in its place, or the
 * spinner.
 */
import { ThemeProvider } from '@habitra/tokens'
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Slider, type SliderProps } from './Slider'

const view = <Text>A view</Text>

test.each<[string, Partial<SliderProps>, string[]]>([
  ['the value stands at the end', {}, ['40']],
  ['in words or drawn, as the caller likes', { formatValue: () => view }, ['A view']],
  ['a view at the end takes its place', { endAdornment: view }, ['A view']],
  ['and a spinner that of both', { endAdornment: view, isRefreshing: true }, []],
])('%s', (_why, props, texts) => {
  render(<Slider value={40} onValueChange={jest.fn()} {...props} />, { wrapper: ThemeProvider })
  // Collects all texts on the screen: the spinner's empty list shows that neither the value nor
  // the given view is left.
  expect(screen.queryAllByText(/./).map((text) => text.props.children)).toEqual(texts)
  expect(screen.queryByTestId('slider-test-activity-indicator') !== null).toBe(Boolean(props.isRefreshing))
})
