import type { AmenityAvailability } from '../../utils/amenities'
import { initState, reducer, type ReservationOptionsAction } from './reservationOptions'

// 8:00 in Chicago on both days.
const [friday, saturday] = ['2026-01-09', '2026-01-10']
beforeEach(() => jest.useFakeTimers({ now: new Date(`${friday}T14:00:00Z`) }))

/** Half hours by Chicago's clock; those with an "x" are taken. */
const times = (date: string, ...starts: string[]) => ({
  date,
  times: starts.map((start) => ({
    date_time: `${date}T${start.slice(0, 5)}:00-06:00`,
    available: !start.endsWith('x'),
  })),
})

const answer = (changes: Partial<AmenityAvailability> = {}): AmenityAvailability => ({
  min_duration: 60,
  max_duration: 120,
  interval: 30,
  timezone: 'America/Chicago',
  time_blocks: [
    times(saturday, '16:30', '17:00', '17:30'),
    times(friday, '09:00', '09:30', '10:00', '10:30x', '11:00'),
  ],
  ...changes,
})

const choice = { selectedDate: '', selectedDuration: null, selectedStartTime: null }
const play = (availability: AmenityAvailability, ...actions: ReservationOptionsAction[]) =>
  actions.reduce(reducer, initState({ ...choice, availability }))

const choose = (value: number, startTime: string): ReservationOptionsAction[] => [
  { type: 'setSelectedDuration', value },
  { type: 'setSelectedStartTime', value: startTime },
]

test('days, lengths and starts are those that fit into the free time, by the clock of the amenity', () => {
  const state = play(answer(), ...choose(60, '09:30:00'))
  expect(state.selectableDates).toEqual([friday, saturday])
  expect(state.selectedDate).toBe(friday)
  expect(state.selectableDurations).toEqual([60, 90])
  expect(state.selectableSlots.map(({ startTime, endTime }) => `${startTime} ${endTime}`)).toEqual([
    '09:00:00 10:00:00',
    '09:30:00 10:30:00',
  ])
  expect(state.selectedReservation).toEqual({
    start_date_time: `${friday}T15:30:00.000Z`,
    end_date_time: `${friday}T16:30:00.000Z`,
  })
})

test('of two starts with the same clock time, on the night when clocks go back, the chosen one is booked', () => {
  const night = {
    date: '2027-11-07',
    times: ['06:30', '07:00', '07:30'].map((utc) => ({ date_time: `2027-11-07T${utc}:00Z`, available: true })),
  }
  const state = play(answer({ min_duration: 30, time_blocks: [night] }), { type: 'setSelectedDuration', value: 30 })
  const starts = state.selectableSlots.map(({ startTime }) => startTime)
  const booked = starts.map((value) => reducer(state, { type: 'setSelectedStartTime', value }).selectedReservation)
  expect(booked).toEqual(state.selectableSlots.map(({ reservation }) => reservation))
})

test('a length that the new day lacks is no longer chosen; a start that it has still is', () => {
  const evening = answer({
    time_blocks: [times(friday, '16:30', '17:00', '17:30', '18:00'), times(saturday, '16:30', '17:00')],
  })
  const toSaturday: ReservationOptionsAction = { type: 'setSelectedDate', value: saturday }
  expect(play(evening, ...choose(120, '16:30:00'), toSaturday)).toMatchObject({
    selectedDuration: null,
    selectableSlots: [],
    selectedReservation: null,
  })
  expect(play(evening, ...choose(60, '16:30:00'), toSaturday).selectedReservation).toEqual({
    start_date_time: `${saturday}T22:30:00.000Z`,
    end_date_time: `${saturday}T23:30:00.000Z`,
  })
})

test('filters leave the times of day that they name, and all of them without any', () => {
  const state = play(answer(), { type: 'setSelectedDate', value: saturday }, { type: 'setSelectedDuration', value: 60 })
  const starts = (filters: ('morning' | 'afternoon' | 'evening')[]) =>
    filters
      .map((filter) => ({ type: 'toggleSelectedTimeFilter', filter }) as const)
      .reduce(reducer, state)
      .filteredSlots.map(({ startTime }) => startTime)
  expect(starts([])).toEqual(['16:30:00', '17:00:00'])
  expect(starts(['afternoon'])).toEqual(['16:30:00'])
  expect(starts(['evening'])).toEqual(['17:00:00'])
  expect(starts(['morning'])).toEqual([])
})

test('a start that has come is offered no more, those after it are', () => {
  const open = answer({ time_blocks: [times(friday, '09:00', '09:30', '10:00', '10:30')] })
  const state = play(open, ...choose(60, '09:00:00'))
  expect(state.selectedReservation).not.toBeNull()
  jest.setSystemTime(new Date(`${friday}T15:00:00Z`))
  const later = reducer(state, { type: 'tick' })
  expect(later.selectableSlots.map(({ startTime }) => startTime)).toEqual(['09:30:00', '10:00:00'])
  expect(later.selectedReservation).toBeNull()
})

test('a day that ends while it is chosen never books the same time on the next', () => {
  const state = play(
    answer({ time_blocks: [times(friday, '09:00', '09:30'), times(saturday, '09:00', '09:30')] }),
    ...choose(60, '09:00:00'),
  )
  jest.setSystemTime(new Date(`${friday}T15:00:00Z`))
  expect(reducer(state, { type: 'tick' })).toMatchObject({
    selectedDate: saturday,
    selectedDuration: 60,
    selectedStartTime: null,
    selectedReservation: null,
  })
})

test('a time that has partly been taken is not booked shorter than it was chosen', () => {
  const open = (last: string) => answer({ time_blocks: [times(friday, '09:00', '09:30', last)] })
  const chosen = play(open('10:00'), ...choose(90, '09:00:00'))
  expect(chosen.selectedReservation).not.toBeNull()
  const taken = reducer(chosen, { type: 'setAvailability', data: open('10:00x') })
  expect(reducer(taken, { type: 'setSelectedDuration', value: 60 }).selectedReservation).toBeNull()
})

test.each([
  ['nothing is free', { time_blocks: [times(friday, '09:00x')] }, []],
  ['steps of no length', { interval: 0 }, []],
  ['no shortest length', { min_duration: 0 }, [30, 60, 90]],
])('%s', (_why, changes, durations) => {
  expect(play(answer(changes)).selectableDurations).toEqual(durations)
})
