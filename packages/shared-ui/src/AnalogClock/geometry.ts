/** The dial's diameter. */
export const circleSize = 222

export const clockTypes = { hours: 'hours', minutes: 'minutes' } as const
export type ClockType = keyof typeof clockTypes

export const hourTypes = { am: 'am', pm: 'pm' } as const
type HourType = keyof typeof hourTypes

/** In radians, clockwise from nine o'clock; positions are measured from the dial's top left corner. */
export function getAngle(x: number, y: number, size: number) {
  const [toLeft, toTop] = [size / 2 - x, size / 2 - y]
  if (toLeft === 0) return toTop < 0 ? -Math.PI / 2 : Math.PI / 2
  return Math.atan(toTop / toLeft) + (toLeft < 0 ? Math.PI : 0)
}

/** The nearest multiple of the step; half-way between two it is the lower one. */
export function snap(angle: number, step: number) {
  const positive = angle < 0 ? angle + 2 * Math.PI : angle
  const rest = positive % step
  return positive - rest + (rest <= step / 2 ? 0 : step)
}

/** Which of so many places around the dial is nearest; 0 is at the top. */
function getPlace(angle: number, places: number) {
  const step = (2 * Math.PI) / places
  return (Math.round((snap(angle, step) - Math.PI / 2) / step) + places) % places
}

/** From 1 to 12. */
export const getHours = (angle: number) => getPlace(angle, 12) || 12

export const getMinutes = (angle: number) => getPlace(angle, 60)

/** As the 24-hour dial has its rings: 12 is on the outer one. */
export function getHourType(hours: number): HourType | undefined {
  if (hours < 0 || hours > 24) return undefined
  return hours <= 12 ? 'am' : 'pm'
}

/** The outer ring of a 24-hour dial holds 1 to 12, the inner one the other hours. */
export const getHourTypeFromOffset = (x: number, y: number, size: number): HourType =>
  Math.hypot(x - size / 2, y - size / 2) > size / 2 - 34 ? 'am' : 'pm'
