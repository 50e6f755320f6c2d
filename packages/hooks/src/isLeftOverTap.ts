interface Press {
  nativeEvent?: { detail?: number; timestamp?: number; pageX?: number; pageY?: number }
}

const last = { button: '', at: 0, x: NaN, y: NaN }

/**
 * Whether a press is the second half of a double tap that began on another button. The first half has led to another page
 * or other choices, whose button has come to stand under the finger: the resident has not meant that one.
 */
export function isLeftOverTap(button: string, press?: Press) {
  // A browser counts the clicks, a phone tells when a finger touched; keys and screen readers have neither.
  const { detail, timestamp, pageX: x = NaN, pageY: y = NaN } = press?.nativeEvent ?? {}
  const canBeSecond = detail === undefined ? timestamp !== undefined : detail > 1
  const isElsewhere = Math.hypot(x - last.x, y - last.y) > DOUBLE_TAP_REACH
  const isLeftOver = canBeSecond && !isElsewhere && last.button !== button && Date.now() - last.at < DOUBLE_TAP_MS
  Object.assign(last, { button, at: Date.now(), x, y })
  return isLeftOver
}

/** Browsers allow as much between two clicks that count as one double click. */
const DOUBLE_TAP_MS = 500
/** A finger doesn't hit the same point twice. */
const DOUBLE_TAP_REACH = 40
