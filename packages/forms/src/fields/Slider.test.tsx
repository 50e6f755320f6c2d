/*
 * Drives a slider with an editable value through typing, leaving the field and touching the track,
 * and compares what is reported with what the input shows.
 */
import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Slider } from './Slider'

const onValueChange = jest.fn()

/**
 * Holds the value as a form would, so each reported number comes back to the slider as its new
 * value.
 */
function Brightness() {
  const [value, setValue] = useState(40)
  const change = (next: number) => {
    setValue(next)
    onValueChange(next)
  }
  const formatValue = (shown: number) => `${shown} %`
  return (
    <Slider editableInput assistiveText="Brightness" value={value} onValueChange={change} formatValue={formatValue} />
  )
}

test('a value can be typed: it stays as typed until the field is left or the slider moves', () => {
  render(<Brightness />, { wrapper: ThemeProvider })
  const slider = screen.getByRole('slider', { name: 'Brightness' })
  const input = screen.getByDisplayValue('40 %')
  const touch = (phase: string, x: number) =>
    fireEvent(slider, phase, { nativeEvent: { locationX: x, pageX: x, pageY: 0 } })

  // Digits at the start count, a text without them gives 0, and 250 is reported as it is.
  for (const text of ['12abc', 'abc', '', '250']) fireEvent.changeText(input, text)
  expect(onValueChange.mock.calls).toEqual([[12], [0], [0], [250]])
  expect(input.props.value).toBe('250')
  fireEvent(input, 'blur', { nativeEvent: {} })
  expect(input.props.value).toBe('250 %')

  // The track needs a width before a touch has a meaning: at 100 wide, 20 across gives 20.
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 100 } } })
  fireEvent.changeText(input, '7')
  touch('responderGrant', 20)
  touch('responderRelease', 20)
  expect(input.props.value).toBe('20 %')
})
