import type { Amenity, AmenityAvailability, AmenityReservation } from '../../utils/amenities'
import { getReservationState } from './reservationState'

const at = (hour: string) =>
  ({ start_date_time: `2026-01-10T${hour}:00:00Z`, end_date_time: '2026-01-10T20:00:00Z' }) as AmenityReservation
const reservation = at('18')
const sameInChicago = { ...reservation, start_date_time: '2026-01-10T12:00:00-06:00' }

const all: Parameters<typeof getReservationState>[0] = {
  isUpdate: true,
  amenity: {} as Amenity,
  availability: {} as AmenityAvailability,
  timezone: 'America/Chicago',
  reservation,
  latest: reservation,
  isCancelled: false,
  isOwnChange: false,
}

test.each<[why: string, Partial<typeof all>, step: string, isFormShown: boolean]>([
  ['all is there', {}, 'ready', true],
  ['a new reservation needs none to begin with', { isUpdate: false, reservation: undefined }, 'ready', true],
  ['one that is moved has to be read first', { reservation: undefined }, 'loading', false],
  ['free times are still being read', { availability: undefined }, 'loading', false],
  ['no clock is known', { availability: undefined, timezone: null }, 'noTimezone', false],
  ['somebody else has moved it', { latest: at('19') }, 'moved', true],
  ['the platform writes the same time in another way', { latest: sameInChicago }, 'ready', true],
  ['the resident has moved it', { latest: at('19'), isOwnChange: true }, 'ready', true],
  ['cancelled elsewhere, the form stays on show while it closes', { isCancelled: true }, 'gone', true],
  ['cancelled before its times were read', { isCancelled: true, availability: undefined }, 'gone', false],
])('%s', (_why, known, step, isFormShown) => {
  const state = getReservationState({ ...all, ...known })
  expect([state.step, state.subject !== undefined]).toEqual([step, isFormShown])
})
