/** Found anywhere in a text: month, day, year. */
export const USDateRegex = /([01]\d)\/([0-3]\d)\/(\d{4})/

/** Found anywhere in a text: day, month, year. */
export const EUDateRegex = /([0-3]\d)\/([01]\d)\/(\d{4})/

/** Found anywhere in a text: year, month, day. */
export const ISODateRegex = /(\d{4})-(\d{2})-(\d{2})/

/** The whole text: hours, minutes, half of the day. */
export const TimeRegex = /^(\d{2}):(\d{2}) (AM|PM|am|pm)$/

/** The whole text: three or six digits. */
export const ColorRegex = /^#([\da-f]{6}|[\da-f]{3})$/i
