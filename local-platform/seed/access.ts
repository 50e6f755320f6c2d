/*
 * Builds the access records that residents start with, in two variants: pinAccess for homes with
 * codes, passAccess for homes with passes on phones. Both derive every id from the resident's, and
 * small local helpers fill in what entries of a kind have in common. Start and end times are given
 * as offsets in hours, so that the mix of ended, running and coming access doesn't depend on a
 * fixed date.
 */
import type { Guest, GuestCode, GuestPass, ResidentAccess } from '../sections/access'
import { hoursAgo, hoursAhead } from './dates'

const never = { start_at: '', end_at: '' }

/** Codes on the unit's lock for the resident and for guests of every kind, one for the community, one for a courier. */
export function pinAccess(lockId: number, residentId: number, code: string): ResidentAccess {
  // Resident 7 gets ids from 701 on. Numbers have to stay below 100, or they would run into those
  // of resident 8. passAccess counts the same way but uses other numbers, 71 to 81.
  const id = (number: number) => residentId * 100 + number
  // Every call builds new arrays, so a change to one code's devices or capabilities doesn't reach
  // another's.
  const onLock = (...capabilities: string[]) => ({
    locations: ['unit' as const],
    capabilities,
    devices: [{ id: lockId, primary_lock: true, status: 'add_success' as const }],
  })
  // Codes for the community name no device, as they don't belong to the unit's lock.
  const inCommunity = (...capabilities: string[]) => ({ locations: ['property' as const], capabilities, devices: [] })
  // Guests are numbered in tens and their codes follow: for resident 7, guest 40 has id 740 and
  // codes 741 to 743.
  const guest = (number: number, first_name: string, last_name: string, ...pin_codes: GuestCode[]): Guest => ({
    id: id(number),
    first_name,
    last_name,
    email: `${first_name.toLowerCase()}@example.com`,
    phone: '',
    access: { pin_codes, mobile: [] },
  })
  const guestPin = () => onLock('revoke', 'replace')
  return {
    resident: {
      pin_codes: [
        { id: id(1), code, ...onLock('replace') },
        { id: id(2), code: '#2580', ...inCommunity() },
      ],
      mobile: [],
    },
    guests: [
      guest(10, 'Lucia', 'Morales', { id: id(11), activation_type: 'permanent', code: '730519', ...guestPin() }),
      guest(20, 'Tom', 'Becker', {
        id: id(21),
        activation_type: 'temporary',
        code: '194736',
        temporary_start_at: hoursAgo(20),
        temporary_end_at: hoursAhead(28),
        ...guestPin(),
      }),
      guest(30, 'Priya', 'Shah', {
        id: id(31),
        activation_type: 'recurring',
        code: '658204',
        recurring_start_time: '09:00:00',
        recurring_end_time: '12:30:00',
        recurring_repeat_on: ['Tuesday'],
        ...guestPin(),
      }),
      // The first code has ended, the others still open doors.
      guest(
        40,
        'Nadia',
        'Petrova',
        {
          id: id(41),
          activation_type: 'temporary',
          code: '317285',
          start_at: hoursAgo(72),
          end_at: hoursAgo(24),
          ...guestPin(),
        },
        { id: id(42), activation_type: 'permanent', code: '904163', ...guestPin() },
        { id: id(43), activation_type: 'permanent', code: '#4417', ...inCommunity('revoke') },
      ),
      guest(50, 'Omar', 'Haddad', {
        id: id(51),
        activation_type: 'temporary',
        code: '552871',
        start_at: hoursAgo(50),
        end_at: hoursAgo(2),
        ...guestPin(),
      }),
    ],
    delivery: [{ id: id(60), code: '#8306', start_at: hoursAgo(1), end_at: hoursAhead(23), ...inCommunity() }],
  }
}

/** Passes on the phones of the resident, one from each maker, and of a guest. */
export function passAccess(residentId: number): ResidentAccess {
  const id = (number: number) => residentId * 100 + number
  // The id also goes into the serial and the key, which keeps them distinct: pass 71 of resident 7
  // has id 771, serial "salto-771" and key "key-771".
  const pass = (number: number, model: GuestPass['model'], ...locations: GuestPass['locations']) => ({
    id: id(number),
    activation_type: 'permanent' as const,
    model,
    locations,
    serial: `${model}-${id(number)}`,
    credential: { ...never, pass: { credential_type: model, credential: { key: `key-${id(number)}` } } },
  })
  // Only the guest's pass lists "revoke"; the resident's own passes, made by the helper above,
  // carry no capabilities.
  const guestPass = { model: 'salto' as const, locations: ['unit' as const], capabilities: ['revoke'] }
  return {
    resident: { pin_codes: [], mobile: [pass(71, 'salto', 'unit'), pass(72, 'wavelynx', 'property')] },
    guests: [
      {
        id: id(80),
        first_name: 'Elena',
        last_name: 'Ruiz',
        email: 'elena@example.com',
        phone: '',
        access: {
          pin_codes: [],
          mobile: [
            {
              id: id(81),
              activation_type: 'temporary',
              credential: { start_at: hoursAhead(24), end_at: hoursAhead(72) },
              ...guestPass,
            },
          ],
        },
      },
    ],
    delivery: [],
  }
}
