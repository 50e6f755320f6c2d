type Question = () => Promise<boolean>

const questions = new Set<Question>()

/**
 * For what would be lost with its unit's screens: `ask` is called before the app goes on to another unit, and tells whether
 * it may. Returns what ends this.
 */
export function askBeforeLeavingUnit(ask: Question) {
  questions.add(ask)
  return () => void questions.delete(ask)
}

export const isLeavingAsked = () => questions.size > 0

export async function mayLeaveUnit() {
  for (const ask of [...questions]) if (!(await ask())) return false
  return true
}
