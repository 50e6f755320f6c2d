interface Press {
  nativeEvent?: { detail?: number; timestamp?: number }
}

const last = { button: '', at: 0 }

/**
 * Whether a press is the second half of a double tap that began on another header button. The first half has led to
 * another page, whose button has come to stand under the finger: the resident has not meant that one.
 */
export function isLeftOverTap(button: string, press?: Press) {
  // A browser counts the clicks, a phone tells when a finger touched; keys and screen readers have neither.
  const { detail, timestamp } = press?.nativeEvent ?? {}
  const canBeSecond = detail === undefined ? timestamp !== undefined : detail > 1
  const isLeftOver = canBeSecond && last.button !== button && Date.now() - last.at < DOUBLE_TAP_MS
  Object.assign(last, { button, at: Date.now() })
  return isLeftOver
}

/** Browsers allow as much between two clicks that count as one double click. */
const DOUBLE_TAP_MS = 500
