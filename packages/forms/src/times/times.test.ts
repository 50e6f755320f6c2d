import {
  decrementHour,
  decrementMinute,
  handlePaste,
  incrementHour,
  incrementMinute,
  keyPressHour,
  keyPressMinute,
  keyPressPeriod,
  togglePeriod,
} from './timeKeys'
import type { TimeStringObject } from './timeValues'

/** Types into one part and tells what stands there, and where the keyboard went last. */
function type(
  keys: string,
  press: (key: string, value: TimeStringObject, focusInput: (part: string) => void) => object,
) {
  let value: TimeStringObject = {}
  let focused = 'here'
  for (const key of keys) {
    focused = 'here'
    value = press(key, value, (part) => (focused = part))
  }
  return [value.hour ?? value.minute, focused]
}

test.each([
  ['a 1 waits for a second digit', '1', false, '01', 'here'],
  ['which can make it noon', '12', false, '12', 'minute'],
  ['or an hour of its own', '13', false, '03', 'here'],
  ['zero comes first, too', '07', false, '07', 'minute'],
  ['no hour of the 12-hour clock begins with 2', '2', false, '02', 'minute'],
  ['but one of the 24-hour clock does', '2', true, '02', 'here'],
  ['up to 23', '23', true, '23', 'minute'],
  ['not 24', '24', true, '04', 'here'],
  ['a whole hour is begun anew', '151', true, '01', 'here'],
])('an hour is typed: %s', (_why, keys, is24Hour, hour, focused) => {
  expect(type(keys, (key, value, focusInput) => keyPressHour(key, { value, is24Hour, focusInput }))).toEqual([
    hour,
    focused,
  ])
})

test.each([
  ['a first digit waits', '7', '07', 'here'],
  ['a second ends it', '05', '05', 'period'],
  ['60 is no minute', '60', '00', 'here'],
])('a minute is typed: %s', (_why, keys, minute, focused) => {
  expect(type(keys, (key, value, focusInput) => keyPressMinute(key, { value, focusInput }))).toEqual([minute, focused])
})

const [h12, h24] = [{ is24Hour: false }, { is24Hour: true }]
test.each([
  ['noon becomes midnight', '12', (value) => keyPressPeriod('a', { value }), '00'],
  ['and back', '00', (value) => keyPressPeriod('P', { value }), '12'],
  ['an evening stays one', '21', (value) => keyPressPeriod('p', { value }), '21'],
  ['without an hour it is noon', undefined, togglePeriod, '12'],
  ['up from noon', '12', (value) => incrementHour(value, h12), '13'],
  ['down from 1 PM', '13', (value) => decrementHour(value, h12), '12'],
  ['down from midnight it stays AM', '00', (value) => decrementHour(value, h12), '11'],
  ['up from nothing', undefined, (value) => incrementHour(value, h12), '01'],
  ['around the 24-hour clock', '23', (value) => incrementHour(value, h24), '00'],
  ['and back', '00', (value) => decrementHour(value, h24), '23'],
] satisfies [string, string | undefined, (value: TimeStringObject) => TimeStringObject, string][])(
  'an hour changes, the minute stays: %s',
  (_why, hour, change, changed) => expect(change({ hour, minute: '05' })).toEqual({ hour: changed, minute: '05' }),
)

test.each([
  ['15', '50', '00', '35'],
  ['15', '07', '22', '45'],
  ['30', undefined, '00', '30'],
  ['7', '00', '07', '59'],
])('the arrow keys go on by %s minutes from %s', (interval, minute, up, down) => {
  expect(incrementMinute({ minute }, { interval }).minute).toBe(up)
  expect(decrementMinute({ minute }, { interval }).minute).toBe(down)
})

test.each([
  ['12:05 AM', '00:05'],
  ['12:05 pm', '12:05'],
  ['12:05AM', '00:05'],
  ['10:30:00 p.\u00a0m.', '22:30'],
  ['10:30 – 11:45 PM', '22:30'],
  ['13:45:00', '13:45'],
  ['13:45 PM', '13:45'],
  ['7:30', undefined],
  ['25:70', undefined],
  ['12:60 AM', undefined],
])('pasted: %s', (text, time) => {
  const { hour, minute } = handlePaste(text) ?? {}
  expect(hour && `${hour}:${minute}`).toBe(time)
})
