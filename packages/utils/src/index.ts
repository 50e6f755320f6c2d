// The form schemas are in `@habitra/utils/schemas`: the first screen does without them and what they load.
export { afterInteractions } from './afterInteractions'
export { array } from './array'
export {
  dateStringAsYouType,
  getActiveMonth,
  getCalendarDays,
  handleCalendarDatePress,
  isDayInvalid,
  type DateSelection,
  type DayBounds,
  type InvalidDayReason,
  type WeekDayIndex,
} from './calendar'
export { firstCharacter, getCharacters } from './characters'
export {
  colorBrightness,
  hexToRgb,
  hexToRgba,
  hexToRgbObject,
  hslToRgb,
  hslToRgbObject,
  hsvToRgb,
  hsvToRgbObject,
  isLightColor,
  isValidHex,
  mixColors,
  rgbToHex,
  rgbToHsvObject,
  shadowToBoxShadow,
  type HSL,
  type HSV,
  type RGB,
  type ShadowStyle,
} from './colors'
export { isValidDateInput, isValidTimeInput, USToISODateString, type DateInputFormat } from './dateInput'
export { createDebug, disableDebug, enableDebug } from './debug'
export { getPhoneSystem, isTouchDevice, SCREEN_CHANGE, type PhoneSystem } from './device'
export { focusChild } from './focusChild'
export { getIds } from './getIds'
export { getObjectFromRegexGroups } from './getObjectFromRegexGroups'
export { getScrollParent } from './getScrollParent'
export { isEqual } from './isEqual'
export { isPromise } from './isPromise'
export { keepTrying } from './keepTrying'
export { lazyView } from './lazyView'
export { loadPhoneNumbers, type PhoneNumbers } from './loadPhoneNumbers'
export { mergeRefs } from './mergeRefs'
export { addNumberValue, padNumber, removeNumberValue } from './numbers'
export { password } from './password'
export { ColorRegex, EUDateRegex, ISODateRegex, TimeRegex, USDateRegex } from './patterns'
export { propsAreEqual } from './propsAreEqual'
export {
  parseSearchQueryString,
  queryStringObjectToSearchParams,
  stringifyURLQueryObject,
  type QueryRecord,
} from './queryString'
export { otherwise } from './otherwise'
export { outOfReach } from './outOfReach'
export { standingStill } from './standingStill'
export { moveFocusOn } from './moveFocusOn'
export { rememberFocus } from './rememberFocus'
export {
  getCurrentTime,
  getTimeFormatted,
  getTimeObject,
  militaryToStandard,
  standardToMilitary,
  type StandardTime,
} from './times'
export { rememberPlace } from './rememberPlace'
export { toStartCase } from './toStartCase'
export { ifNotUndefined, isFalsey, isTruthy } from './truthiness'
export { UniqueMap } from './UniqueMap'
export { UnreadableError } from './UnreadableError'
export { uploadHosts } from './uploadHosts'
export { wait } from './wait'
export { withoutGaps } from './withoutGaps'
export type { CountryEntry, CountryKey } from './phoneNumbers/international'
export type { PhoneRegion } from './phoneNumbers/formatAsTyped'
export { withoutAccents } from './withoutAccents'
