import { localise } from './localeStrings'
import { common } from './strings'

/** A day as the platform names it. */
export type DayName = 'Sunday' | 'Monday' | 'Tuesday' | 'Wednesday' | 'Thursday' | 'Friday' | 'Saturday'

const dayNames: readonly DayName[] = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

const byDay = <Value>(toValue: (name: DayName, index: number) => Value) =>
  Object.fromEntries(dayNames.map((name, index) => [name, toValue(name, index)])) as Record<DayName, Value>

/** From a number, 0 for Sunday, to the day's name. */
export const dayMap: Readonly<Record<number, DayName>> = { ...dayNames }
export const dayStrMap = byDay((_name, index) => index)
/** Monday 1 to Sunday 7. */
export const dayStrMapMondayStart = byDay((_name, index) => index || 7)
/** English in every language. */
export const dayShortMap = byDay((name) => name.slice(0, 3))

type Texts = typeof common.english
const keyOf = (name: DayName) => name.toLowerCase() as Lowercase<DayName>
const names = (texts: Texts) => byDay((name) => texts[keyOf(name)])
const abbreviations = (texts: Texts) => byDay((name) => texts[`${keyOf(name)}_abbrev`])

export const localizedWeekday = localise(names(common.english), names(common.spanish))
export const localizedWeekdayAbbreviations = localise(abbreviations(common.english), abbreviations(common.spanish))

export const isDayName = (name: string): name is DayName => Object.hasOwn(dayStrMap, name)
const numberOf = (name: string) => (isDayName(name) ? dayStrMap[name] : undefined)

/** The day's number; Sunday's for any other text. */
export const getDayFromStr = (name: string) => numberOf(name) ?? 0

export const getDayOfWeek = (day: number) => dayMap[day] ?? 'Sunday'

/** Other texts than names of days have no number. */
export const convertDaysToNumbers = (days: readonly string[]) => days.map(numberOf)

/** For sorting a week that begins on Monday. */
export function compareDaysOfWeek(a: string, b: string) {
  if (!isDayName(a) || !isDayName(b)) return 0
  return Math.sign(dayStrMapMondayStart[a] - dayStrMapMondayStart[b])
}
