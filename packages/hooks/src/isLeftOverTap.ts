export interface Press {
  nativeEvent?: { detail?: number; timestamp?: number; pageX?: number; pageY?: number }
}

interface Tap {
  event: Press['nativeEvent']
  /** What it has pressed: a control may stand in another one. */
  buttons: unknown[]
  at: number
  x: number
  y: number
}

let last: Tap = { event: undefined, buttons: [], at: 0, x: NaN, y: NaN }
let before = last

/**
 * Whether a press is the second half of a double tap that began on another button. The first half has led to another page
 * or other choices, whose button has come to stand under the finger: the resident has not meant that one.
 */
export const isLeftOverTap = (button: unknown, press?: Press) =>
  isSecondTap(button, press) && !before.buttons.includes(button)

/** Whether a press is the second half of a double tap, also of one that began on the same button. */
export function isSecondTap(button: unknown, press?: Press) {
  const event = press?.nativeEvent
  // A browser counts the clicks, a phone tells when a finger touched; keys and screen readers have neither.
  const { detail, timestamp, pageX: x = NaN, pageY: y = NaN } = event ?? {}
  if (!event || event !== last.event) {
    before = last
    last = { event, buttons: [], at: Date.now(), x, y }
  }
  last.buttons.push(button)
  const canBeSecond = detail === undefined ? timestamp !== undefined : detail > 1
  const isElsewhere = Math.hypot(x - before.x, y - before.y) > DOUBLE_TAP_REACH
  return canBeSecond && !isElsewhere && isQuick(before, last)
}

/** A slow phone hears of the second tap only once it has drawn what the first one opened: the fingers' own times count. */
function isQuick(one: Tap, two: Tap) {
  if (two.event?.detail !== undefined) return true // The browser has counted both as one double click.
  const between = Number(two.event?.timestamp) - Number(one.event?.timestamp)
  return (Number.isNaN(between) ? two.at - one.at : between) < DOUBLE_TAP_MS
}

/** As much as browsers allow between two clicks that count as one double click. */
const DOUBLE_TAP_MS = 500
/** A finger doesn't hit the same point twice, but the next key or day is further away. */
const DOUBLE_TAP_REACH = 24
