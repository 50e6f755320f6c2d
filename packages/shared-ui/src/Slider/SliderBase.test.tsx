/*
 * Drives the slider with hand-made touch events and checks what it reports, and in which order. A
 * stateful wrapper feeds each change back as `value`, and its callbacks push pairs of name and
 * value into one shared list, which `show` empties before it renders. Many tests skip the first
 * two entries, `start` and `active`. At the usual width of 200 and a range from 0 to 100, two
 * points across make a value of 1.
 */
import { ThemeProvider } from '@habitra/tokens'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { SliderBase, type SliderBaseProps } from './SliderBase'

const reports: [string, number | boolean][] = []
const report = (name: string) => (value: number | boolean) => reports.push([name, value])

/**
 * The state takes only the first `value`, so a rerender with another one changes nothing. The
 * spread stands last and lets a test replace what is set here.
 */
function Slider({ value: initial, ...props }: SliderBaseProps) {
  const [value, setValue] = useState(initial)
  const onValueChange = (next: number) => {
    setValue(next)
    report('change')(next)
  }
  return (
    <SliderBase
      aria-label="Brightness"
      value={value}
      onSlidingStart={report('start')}
      onValueChange={onValueChange}
      onSlidingComplete={report('complete')}
      setActive={report('active')}
      {...props}
    />
  )
}

const slider = () => screen.getByRole('slider', { name: 'Brightness' })

function show(props: SliderBaseProps, width = 200) {
  reports.length = 0
  render(<Slider {...props} />, { wrapper: ThemeProvider })
  // The slider learns its width from this event; a width of 0 sends none, as before the first
  // layout.
  if (width) fireEvent(slider(), 'layout', { nativeEvent: { layout: { width } } })
}

const touch = (phase: 'Grant' | 'Move' | 'Release' | 'Terminate', x = 0, y = 0) =>
  fireEvent(slider(), `responder${phase}`, { nativeEvent: { locationX: x, pageX: x, pageY: y } })

function tap(x: number) {
  touch('Grant', x)
  touch('Release', x)
}

// Each row is one tap at x. At 101 the value is 50.5 and becomes 51. With `min` 5 the left end
// lies halfway between the steps 0 and 10 and goes up to 10. At the right end 95 would round to
// 100, but `max` holds it.
test.each<[string, SliderBaseProps, number, number]>([
  ['half a step goes up', {}, 101, 51],
  ['left of the track is the lower end', { min: 10 }, -50, 10],
  ['steps count from zero', { min: 5, step: 10 }, 0, 10],
  ['tenths stay tenths', { max: 1, step: 0.1 }, 60, 0.3],
  ['the last step ends at the upper end', { max: 95, step: 10 }, 200, 95],
])('%s', (_why, props, x, value) => {
  show({ value: 40, ...props })
  tap(x)
  expect(reports).toEqual([
    ['start', 40],
    ['active', true],
    ['change', value],
    ['complete', value],
    ['active', false],
  ])
})

test('a finger that slides off the track goes on from where it is, and no list takes it any more', () => {
  show({ value: 40 })
  const send = (phase: string, locationX: number, pageX: number, pageY: number) =>
    fireEvent(slider(), `responder${phase}`, { nativeEvent: { locationX, pageX, pageY } })
  const mayBeTaken = (type?: string) =>
    slider().props.onResponderTerminationRequest({ nativeEvent: type ? { type } : {} })
  send('Grant', 80, 100, 0)
  // In a browser pages that a swipe turns ask at the first move, and lists once they scroll.
  expect([mayBeTaken(), mayBeTaken('touchmove'), mayBeTaken('scroll')]).toEqual([true, false, true])
  // On the page the finger went 40 points on from the grant at 80: 120 of 200 is 60. The new
  // `locationX` of 5 would give 3.
  send('Move', 5, 140, 30)
  expect(mayBeTaken()).toBe(false)
  expect(reports.at(-1)).toEqual(['change', 60])
})

test('a drag reports every value on its way, and its end once', () => {
  show({ value: 40 })
  touch('Grant', 80)
  touch('Move', 100)
  touch('Move', 120)
  touch('Release', 122)
  expect(reports.slice(2)).toEqual([
    ['change', 50],
    ['change', 60],
    ['complete', 61],
    ['active', false],
  ])
})

test('a touch that turns into scrolling chooses nothing', () => {
  show({ value: 40 })
  // Only some phones tell the slider that a list has taken the touch.
  for (const end of ['Terminate', 'Release'] as const) {
    touch('Grant', 100, 100)
    touch('Move', 101, 100)
    touch('Move', 102, 120)
    touch(end, 102, 120)
    // `splice` also empties the list, so that the second round starts afresh.
    expect(reports.splice(0)).toEqual([
      ['start', 40],
      ['active', true],
      ['active', false],
    ])
  }

  // 20 across and 10 down is a drag, so 60 is reported; losing the touch then brings back the 40
  // from its start, without `complete`.
  touch('Grant', 100, 100)
  touch('Move', 120, 110)
  touch('Terminate')
  expect(reports.slice(2)).toEqual([
    ['change', 60],
    ['change', 40],
    ['active', false],
  ])
  expect(slider()).toHaveAccessibilityValue({ min: 0, max: 100, now: 40 })
})

test('a slider that is disabled under the finger goes back and chooses nothing', () => {
  show({ value: 40 })
  touch('Grant', 80)
  touch('Move', 120)
  screen.rerender(<Slider value={40} disabled />)
  // The testing library keeps touches from disabled views, a phone doesn't.
  const { onResponderMove, onResponderRelease } = slider().props
  // 140 would be a value of 70, which neither handler may report.
  const event = { nativeEvent: { locationX: 140, pageX: 140, pageY: 0 } }
  act(() => {
    onResponderMove(event)
    onResponderRelease(event)
  })
  expect(reports.slice(2)).toEqual([
    ['change', 60],
    ['change', 40],
    ['active', false],
  ])
})

test('a screen reader steps through the values and stops at the ends', () => {
  show({ value: 88, step: 10 })
  const step = (actionName: string) => fireEvent(slider(), 'accessibilityAction', { nativeEvent: { actionName } })
  step('increment')
  // The value is at 100 already, so this step completes nothing.
  step('increment')
  step('decrement')
  expect(reports.filter(([name]) => name === 'complete')).toEqual([
    ['complete', 100],
    ['complete', 90],
  ])
})

test('a disabled slider asks for no touches; one without a width knows no values', () => {
  show({ value: 40, disabled: true })
  expect(slider().props.onStartShouldSetResponder()).toBe(false)
  expect(slider()).toBeDisabled()

  show({ value: 40 }, 0)
  tap(10)
  expect(reports.map(([name]) => name)).toEqual(['start', 'active', 'active'])
})
