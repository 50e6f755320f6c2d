import { useState } from 'react'

/** Finds the options of stored values, also when a search has put others in the place of those that were chosen. */
export function useKnownOptions<Option>(
  options: readonly Option[],
  getOptionValue: (option: Option) => unknown,
  values: readonly unknown[],
) {
  const [remembered, setRemembered] = useState<readonly Option[]>([])
  const find = (value: unknown, among: readonly Option[]) => among.find((option) => getOptionValue(option) === value)
  const isMissingIn = (known: readonly Option[]) => (option: Option) => !find(getOptionValue(option), known)
  const keep = (next: readonly Option[]) => setRemembered([...next, ...remembered.filter(isMissingIn(next))])

  const chosen = values.flatMap((value) => find(value, [...options, ...remembered]) ?? [])
  // What the form held from the start was never chosen here, and a search leaves it out all the same.
  if (chosen.some(isMissingIn(remembered))) keep(chosen)

  return {
    chosen,
    /** Takes all that is chosen; without a choice nothing is remembered. */
    remember: (next: readonly Option[]) => (next.length > 0 ? keep(next) : setRemembered([])),
  }
}
