import { isFalsey, militaryToStandard } from '@habitra/utils'
import { number, object } from 'yup'

/** On the 24-hour clock; a part that isn't there yet is absent. */
export interface TimeValue {
  /** 0 to 23. */
  hour?: number
  minute?: number
}

interface TimeBounds {
  /** How messages write an hour. */
  is24Hour?: boolean
  min?: TimeValue
  max?: TimeValue
  /** Of the minutes that may be chosen, such as 15. */
  minuteInterval?: number | string
}

const isGiven = (part?: number | null): part is number => !isFalsey(part)

function getTimeError(
  { hour, minute }: TimeValue,
  { is24Hour, min = {}, max = {}, minuteInterval }: TimeBounds,
): string | undefined {
  if (!isGiven(hour)) return isGiven(minute) ? 'hour value is missing' : 'hour & minute values are missing'

  const getHourError = (bound: number, inWords: string, inNumbers: string) => {
    const standard = militaryToStandard(bound)
    return is24Hour
      ? `hour must be ${inNumbers} ${bound}`
      : `hour must be ${inWords} ${standard.hour}${standard.period}`
  }
  if (isGiven(min.hour) && hour < min.hour) return getHourError(min.hour, 'after or on', 'greater than or equal to')
  if (isGiven(max.hour) && hour > max.hour) return getHourError(max.hour, 'before or on', 'less than or equal to')

  if (!isGiven(minute)) return 'minute value is missing'
  const interval = Number(minuteInterval)
  if (interval && minute % interval !== 0) return `minute must be in ${minuteInterval} minute interval's`

  // 10:15 is after 9:30, though 15 is less than 30.
  const countsFor = (bound: TimeValue) => !isGiven(bound.hour) || bound.hour === hour
  if (isGiven(min.minute) && countsFor(min) && minute < min.minute)
    return `minute must be greater than or equal to ${min.minute}`
  if (isGiven(max.minute) && countsFor(max) && minute > max.minute)
    return `minute must be less than or equal to ${max.minute}`
  return undefined
}

/** For the value of a time field. An absent value passes. */
export const yupTime = (bounds: TimeBounds = {}) =>
  object({
    hour: number().required().min(0).max(23),
    minute: number().required().min(0).max(59),
  })
    .default(undefined)
    .nullable()
    .typeError('Incomplete value')
    .test('time', 'Incomplete value', (value, { createError }) => {
      const message = value ? getTimeError(value, bounds) : undefined
      return message === undefined || createError({ message })
    })
