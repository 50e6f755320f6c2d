/*
 * Checks amenities and reservations as they arrive and repairs them in place. Gaps are filled and
 * unreadable parts removed first, then the schema judges what is left and throws if a demanded
 * field is still wrong. Amenities go through further steps that a schema can't express: weekdays
 * are shifted and compared across groups, impossible hours removed and booking rules tested.
 * Depending on the step, a problem refuses the amenity, costs it some hours or only switches off
 * booking.
 */
import { compileSchema } from '../compileSchema'
import { isTime } from '../dates'
import { dateTime, flag, idText, listOf, only, record, text, wholeNumber } from '../jsonSchema'
import { hasNumericId, listOf as listIn, readableRecords, toText, withTexts } from '../readableRecords'
import type { Amenity, AmenityReservation, AmenityScheduleHours } from './types'

const minutes = wholeNumber(0)
/**
 * Tests the shape only: "24:00" matches and is caught later by findHoursProblem.
 */
const timeOfDay = { type: 'string', pattern: '^\\d{2}:\\d{2}(:\\d{2})?$' } as const
/**
 * Days as sent, from 1 to 7. uniqueItems covers a single group; repeats between groups are found
 * in countDaysFromZero.
 */
const days = { ...listOf({ enum: [1, 2, 3, 4, 5, 6, 7] }), minItems: 1, uniqueItems: true }
const openingHours = record({ days, start_time: timeOfDay, end_time: timeOfDay })
/**
 * The same shape compiled by itself, so that fillGaps can drop one bad group before the whole
 * amenity is judged.
 */
const checkHours = compileSchema<AmenityScheduleHours>({ $id: 'opening hours', ...openingHours })

/**
 * Judged after fillGaps, so a null min_duration has become 0 by then, while an empty name still
 * refuses the amenity.
 */
const demanded = {
  id: idText,
  published: only(true),
  name: idText,
  description: idText,
  enable_reservations: flag,
  min_duration: minutes,
  max_duration: minutes,
  interval: minutes,
  end_buffer: minutes,
  schedule_hours: listOf(openingHours),
  timezone: idText,
}

/** Fields that an amenity can do without. Those that nothing reads aren't looked at. */
type Fillable = Exclude<keyof Amenity, keyof typeof demanded | 'days_in_advance' | 'location_id' | 'created_date_time'>

/** Photos, hours, place and capacity cost only themselves, not the amenity. */
const fillGaps = (sent: Amenity) =>
  Object.assign(sent, {
    media_urls: readableRecords('photos', listIn(sent.media_urls), ({ fullUrl }) => isText(fullUrl)),
    schedule_hours: readableRecords('opening hours', listIn(sent.schedule_hours), (hours) =>
      Boolean(checkHours(hours)),
    ),
    place: isText(sent.place?.name) ? sent.place : null,
    guest_capacity: Number.isInteger(sent.guest_capacity) ? sent.guest_capacity : null,
    ...(sent.days_in_advance === null && { days_in_advance: 7 }),
    interval: sent.interval || 15,
    min_duration: sent.min_duration ?? 0,
    max_duration: sent.max_duration ?? 0,
    end_buffer: sent.end_buffer ?? 0,
  } satisfies Record<Fillable, unknown> & Partial<Amenity>)

const isText = (value: unknown) => typeof value === 'string' && value !== ''

const checkAmenity = compileSchema<Amenity>(
  { $id: 'amenity', ...record(demanded, { days_in_advance: minutes }) },
  'id',
  fillGaps,
)

/**
 * Throws when the amenity can't be shown. Opening hours that can't be right are taken out of it, and without sound rules
 * it can't be booked. Its weekdays count from 0 afterwards.
 */
export function validateAmenity(sent: Amenity) {
  // The check throws by itself if the schema isn't met. Otherwise it hands back `refuse`, which
  // throws for problems found later.
  const refuse = checkAmenity(sent)
  // Throws through `refuse` and catches at once, so the logged error is the same as a refusal's
  // but the amenity survives.
  const report = (problem: string) => {
    try {
      refuse(problem)
    } catch (error) {
      console.error(error)
    }
  }

  // Comes before hours are removed, so a repeated day refuses the amenity even if one of its
  // groups would have been dropped. Validate an object once only: a second run would take the
  // shifted days for days from 1 to 7.
  countDaysFromZero(sent.schedule_hours, refuse)
  const problems = sent.schedule_hours.map(findHoursProblem)
  const [problem] = problems.filter((each) => each !== undefined)
  // `problems` runs parallel to the list, so the index must be that of the unfiltered one.
  sent.schedule_hours = sent.schedule_hours.filter((_hours, index) => !problems[index])
  if (problem) report(problem)

  // An amenity that is only shown needs neither opening hours nor sound rules.
  if (!sent.enable_reservations) return
  // Refused only if the last hours were removed just now; one that arrived here without any has no
  // `problem` and goes on.
  if (problem && sent.schedule_hours.length === 0) refuse(problem)
  const bookingProblem = findBookingProblem(sent)
  if (!bookingProblem) return
  report(bookingProblem)
  // The rules are replaced too, so that later arithmetic doesn't meet the unsound ones.
  Object.assign(sent, { interval: 15, min_duration: 0, max_duration: 0, end_buffer: 0, enable_reservations: false })
}

function countDaysFromZero(groups: AmenityScheduleHours[], refuse: (problem: string) => never) {
  // Shared by all groups, which is how a day in two of them is noticed. Sent day 3 is kept as 2;
  // when a later group sends 3 again, the lookup finds the earlier group and refuses.
  const groupOfDay = new Map<number, AmenityScheduleHours>()
  groups.forEach((group, index) => {
    group.days = group.days.map((sentDay) => {
      const day = sentDay - 1
      const earlier = groupOfDay.get(day)
      if (earlier) {
        const held = `but there is already a schedule (${JSON.stringify(earlier)})`
        refuse(`schedule_hours[${index}] has a schedule for day ${day} ${held}`)
      }
      groupOfDay.set(day, group)
      return day
    })
  })
}

function findHoursProblem({ start_time, end_time }: AmenityScheduleHours, index: number) {
  const group = `schedule_hours[${index}]`
  // Compared as text, which works because the parts are padded to two digits: "08:00" is less than
  // "20:00". Equal times and hours past midnight, such as "22:00" to "06:00", are turned down.
  if (start_time >= end_time) return `${group}.start_time "${start_time}" is not less than end_time "${end_time}"`
  for (const [field, time] of Object.entries({ start_time, end_time })) {
    // Seconds may be absent and then count as 0. Second 60 passes, as in a leap second.
    const [hours = 0, minute = 0, seconds = 0] = time.split(':').map(Number)
    if (hours > 23 || minute > 59 || seconds > 60) return `${group}.${field} "${time}" is not a valid time of day`
  }
  return undefined
}

function findBookingProblem({ interval, min_duration, max_duration, days_in_advance }: Amenity) {
  // The interval can't be 0 here, since fillGaps has made that 15; the remainders below rely on
  // it.
  if (interval % 15 !== 0) return `interval ${interval} is not positive or is not divisible by 15`
  for (const [field, length] of Object.entries({ min_duration, max_duration })) {
    // With an interval of 30, a length of 45 leaves 15 and fails, while 0 passes.
    if (length % interval !== 0) return `${field} "${length}" is not divisible by interval ${interval}`
  }
  if (max_duration < min_duration) {
    return `max_duration ${max_duration} is not greater than or equal to ${min_duration}`
  }
  // A missing value counts as 0 and passes; 90 is the last number allowed.
  if ((days_in_advance ?? 0) > 90) return `days_in_advance ${days_in_advance} is an unsafely large value`
  return undefined
}

/**
 * Applied after unreadable codes are gone, so a code that is left but of another kind refuses the
 * whole reservation.
 */
const accessCode = record({
  id: wholeNumber(1),
  code: idText,
  credential_type: only('code'),
  activation_type: only('temporary'),
  start_date: dateTime,
  end_date: dateTime,
})

/** One that the platform hasn't made yet costs itself, not the reservation. */
const isReadableCode = ({ id, code, start_date, end_date }: AmenityReservation['access_codes'][number]) =>
  hasNumericId({ id }) && Boolean(toText(code)) && isTime(start_date) && isTime(end_date)

const checkReservation = compileSchema<AmenityReservation>(
  {
    $id: 'reservation',
    ...record({
      id: idText,
      rev: { anyOf: [wholeNumber(1), idText] },
      amenity_id: idText,
      start_date_time: dateTime,
      end_date_time: dateTime,
      created_date_time: text,
      timezone: text,
      access_codes: listOf(accessCode),
    }),
  },
  'id',
  // Without codes, the day on which it was made or a clock of its own, it is a reservation all the same.
  (sent) =>
    Object.assign(sent, {
      access_codes: readableRecords('codes of a reservation', listIn(sent.access_codes), isReadableCode, (code) => ({
        ...withTexts(code, ['code']),
        id: Number(code.id),
      })),
      created_date_time: isTime(sent.created_date_time) ? sent.created_date_time : '',
      timezone: toText(sent.timezone) ?? '',
    }),
)

/**
 * Returns nothing: the repairs are made on the object passed in, which the caller goes on using.
 */
export function validateReservation(reservation: AmenityReservation) {
  checkReservation(reservation)
}
