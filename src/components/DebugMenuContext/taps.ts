/** So many taps, none further than that from the last, open the menu. */
const TAPS = 10
const WINDOW_MS = 5000

/** The times of the taps that still count, newest first. */
export const addTap = (earlier: readonly number[], now: number) =>
  [now, ...earlier].slice(0, TAPS).filter((time) => now - time <= WINDOW_MS)

export const isUnlocked = (taps: readonly number[]) => taps.length === TAPS
