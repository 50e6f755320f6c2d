import { getStepChange, getTouchChange, type ClockState } from './dial'
import { circleSize } from './geometry'

const centre = circleSize / 2
const time = { hours: 9, minutes: 20 }

/** Where a clock's hand for this hour points to, so far from the centre. */
const at = (hour: number, distance = 89): [number, number] => {
  const angle = (hour / 12) * 2 * Math.PI
  return [centre + distance * Math.sin(angle), centre - distance * Math.cos(angle)]
}

test.each<[string, [number, number], Partial<ClockState>, number | undefined]>([
  ['the number touched', at(3), {}, 3],
  ['the number nearest to the finger', at(4.4), {}, 4],
  ['noon is at the top', at(12), { hours: 15 }, 12],
  ['midnight is there in the morning', at(12), {}, 0],
  ['the afternoon stays the afternoon', at(3), { hours: 12 }, 15],
  ['the same hour is no change', at(9), {}, undefined],
  ['the outer ring of a whole day', at(3, 78), { is24Hour: true }, 3],
  ['its inner ring', at(3, 76), { is24Hour: true }, 15],
  ['midnight on the inner ring', at(12, 56), { is24Hour: true }, 0],
  ['noon on the outer ring', at(12), { is24Hour: true }, 12],
])('a finger on the hours: %s', (_why, [x, y], state, hours) => {
  const change = getTouchChange(x, y, { ...time, focused: 'hours', ...state }, false)
  expect(change).toEqual(hours === undefined ? undefined : { hours, minutes: 20 })
})

test('minutes follow the hour that a finger has left, and stay', () => {
  expect(getTouchChange(...at(9), { ...time, focused: 'hours' }, true)).toEqual({ ...time, focused: 'minutes' })
  const minutes = { ...time, focused: 'minutes' } as const
  expect(getTouchChange(...at(3), minutes, true)).toEqual({ hours: 9, minutes: 15 })
  expect(getTouchChange(...at(11.8), minutes, false)).toEqual({ hours: 9, minutes: 59 })
  expect(getTouchChange(...at(4), minutes, true)).toBeUndefined()
})

test.each<[string, number, ClockState, { hours: number; minutes: number }]>([
  ['on from 59 minutes', 1, { hours: 9, minutes: 59, focused: 'minutes' }, { hours: 9, minutes: 0 }],
  ['back from noon, within the afternoon', -1, { hours: 12, minutes: 0, focused: 'hours' }, { hours: 23, minutes: 0 }],
  ['on through the day', 1, { hours: 12, minutes: 0, focused: 'hours', is24Hour: true }, { hours: 13, minutes: 0 }],
])('a key goes around the dial: %s', (_why, steps, state, change) => {
  expect(getStepChange(steps, state)).toEqual(change)
})
