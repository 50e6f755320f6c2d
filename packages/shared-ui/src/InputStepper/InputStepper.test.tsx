import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { InputStepper, type InputStepperProps } from '.'

test.each<[string, Partial<InputStepperProps>, 'decrease' | 'increase', number | undefined]>([
  ['never below zero from nothing', {}, 'decrease', 0],
  ['up from nothing by one step', { steps: 5 }, 'increase', 5],
  ['below zero from a small number', { value: 1, steps: 5 }, 'decrease', -4],
  ['a limit refuses the whole step', { value: 8, steps: 5, maxValue: 10 }, 'increase', undefined],
  ['no step below the smallest value', { value: 3, minValue: 3 }, 'decrease', undefined],
  ['0 is no limit', { value: 1, minValue: 0, steps: 2 }, 'decrease', -1],
  ['decimals stay short', { value: 0.1, steps: 0.2 }, 'increase', 0.3],
  ['nothing while disabled', { value: 3, disabled: true }, 'increase', undefined],
])('%s', (_why, props, button, next) => {
  const onChangeValue = jest.fn()
  const onStep = jest.fn()
  render(<InputStepper {...props} onChangeValue={onChangeValue} onDecrement={onStep} onIncrement={onStep} />, {
    wrapper: ThemeProvider,
  })
  fireEvent.press(screen.getByRole('button', { name: button }))
  expect(onChangeValue.mock.calls).toEqual(next === undefined ? [] : [[next]])
  expect(onStep).toHaveBeenCalledTimes(next === undefined ? 0 : 1)
})
