type Question = () => Promise<boolean>

/** Each with whether it is about something of the unit's own screens. */
const questions = new Map<Question, boolean>()

/**
 * For what would be lost with its screen: `ask` is called before all screens close, with `isOfUnit` also before the app goes
 * on to another unit, and tells whether they may. Returns what ends this.
 */
export function askBeforeLeaving(ask: Question, { isOfUnit }: { isOfUnit: boolean }) {
  questions.set(ask, isOfUnit)
  return () => void questions.delete(ask)
}

export const isLeavingAsked = () => [...questions.values()].includes(true)

export const mayLeaveUnit = () => mayLeave((isOfUnit) => isOfUnit)
export const mayCloseAll = () => mayLeave(() => true)

/** What opened last lies above the others and is asked first. It may be gone once one below has been answered. */
async function mayLeave(isMeant: (isOfUnit: boolean) => boolean) {
  for (const [ask, isOfUnit] of [...questions].reverse())
    if (isMeant(isOfUnit) && questions.has(ask) && !(await ask())) return false
  return true
}
