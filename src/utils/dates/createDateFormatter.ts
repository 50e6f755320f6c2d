/*
 * Builds the date and time functions of a screen for one date-fns locale. Times of day and weekday
 * numbers are first turned into a date, then take the same path as other dates. That path hands
 * the pattern to date-fns, except in Spanish, where the pattern is a key to a template whose
 * fields are formatted one by one.
 */
import {
  addDays,
  format as formatDate,
  formatDistanceToNow as formatDistance,
  formatDuration,
  startOfToday,
  type Duration,
  type FormatDurationOptions,
  type Locale,
} from 'date-fns'
import { crashReporting } from '../../bridges/crashReporting'
import { common } from '../strings'
import { spanishForms } from './spanishForms'

/** How a screen shows dates and times; each function can be given another locale. */
export const createDateFormatter = (dateFnsLocale: Locale) => ({
  dateFnsLocale,
  /** Of the locale's first day: 0 is Sunday. */
  weekStartsOn: dateFnsLocale.options?.weekStartsOn ?? 0,

  format: (date: Date | number | string, pattern: string, locale = dateFnsLocale) => format(date, pattern, locale),

  /** Without the "about" of the usual wording. */
  formatDistanceToNow: (date: Date | number | string, addSuffix = false, locale = dateFnsLocale) =>
    formatDistance(date, { includeSeconds: true, addSuffix, locale }).replace(
      `${common.localeStrings.datefns_about} `,
      '',
    ),

  /** Throws for a text that is no time of day. */
  formatTime: (time: string, pattern: string, locale = dateFnsLocale) => format(readTime(time), pattern, locale),

  /** Of the next such day, today included; 0 is Sunday. */
  formatWeekday: (weekday: number, pattern: string, locale = dateFnsLocale) => {
    const today = startOfToday()
    // Adding 7 keeps the remainder from going negative: on a Wednesday (3), Monday (1) gives 5
    // days ahead, and Wednesday itself 0.
    return format(addDays(today, (weekday - today.getDay() + 7) % 7), pattern, locale)
  },

  // A locale in `options` wins, as it is spread last.
  formatDuration: (duration: Duration, options?: FormatDurationOptions) =>
    formatDuration(duration, { locale: dateFnsLocale, ...options }),
})

function format(date: Date | number | string, pattern: string, locale: Locale) {
  if (locale.code !== 'es') return formatDate(date, pattern, { locale })
  const form = spanishForms[pattern]
  // A pattern without a template is reported but still shown, in date-fns' own form.
  if (!form) {
    const message = `Unhandled date format: ${pattern}`
    console.warn(message)
    crashReporting.captureException(new Error(message))
    return formatDate(date, pattern, { locale })
  }
  // The joining word goes in before the fields, so formatted text is never searched for it. A `^`
  // capitalises the field's first letter: `{^EEEE}` gives "Lunes" for a Monday.
  return form
    .replace('AT', common.localeStrings.at_time)
    .replace(/\{(\^?)(.*?)\}/g, (_field, capital: string, fieldPattern: string) => {
      const text = formatDate(date, fieldPattern, { locale })
      return capital ? text.charAt(0).toUpperCase() + text.slice(1) : text
    })
}

/**
 * Hours run from 00 to 23, so 24:00 is refused; a leap second of 60 is accepted and rolls into the
 * next minute.
 */
const timeOfDay = /^([01]\d|2[0-3]):([0-5]\d)(?::([0-5]\d|60)(\.\d+)?)?$/

function readTime(text: string) {
  const parts = timeOfDay.exec(text)
  if (!parts) throw new Error(`Invalid time ${text}`)
  const [, hours, minutes, seconds = 0, fraction = 0] = parts
  // Local time on an arbitrary day, so only patterns for the time make sense. A fraction of ".25"
  // becomes 250 ms.
  return new Date(0).setHours(Number(hours), Number(minutes), Number(seconds), Math.floor(Number(fraction) * 1000))
}
