import { language } from '../bridges/language/fake'
import {
  compareDaysOfWeek,
  convertDaysToNumbers,
  dayMap,
  dayShortMap,
  getDayFromStr,
  getDayOfWeek,
  localizedWeekday,
  localizedWeekdayAbbreviations,
} from './weekdays'

test('names of days and numbers, Sunday first, stand for each other', () => {
  expect([getDayFromStr('Friday'), getDayFromStr('friday'), getDayOfWeek(6), getDayOfWeek(7)]).toEqual([
    5,
    0,
    'Saturday',
    'Sunday',
  ])
  expect(convertDaysToNumbers(['Wednesday', 'Holiday', 'Sunday'])).toEqual([3, undefined, 0])
  expect([dayMap[0], dayShortMap.Wednesday]).toEqual(['Sunday', 'Wed'])
})

test('a week can be sorted from Monday', () => {
  expect(['Sunday', 'Tuesday', 'Monday'].sort(compareDaysOfWeek)).toEqual(['Monday', 'Tuesday', 'Sunday'])
})

test('days are shown in the language of the app', () => {
  const texts = () => [localizedWeekday.Wednesday, localizedWeekdayAbbreviations.Wednesday]
  expect(texts()).toEqual(['Wednesday', 'Wed'])
  language.state.tag = 'es-US'
  expect(texts()).toEqual(['Miércoles', 'Mie'])
})
