import { useState } from 'react'

/** Finds the options of stored values, also when a search has put others in the place of those that were chosen. */
export function useKnownOptions<Option>(options: readonly Option[], getOptionValue: (option: Option) => unknown) {
  const [remembered, setRemembered] = useState<readonly Option[]>([])
  return {
    findOption: (value: unknown): Option | undefined =>
      [...options, ...remembered].find((option) => getOptionValue(option) === value),
    /** Takes all that is chosen; without a choice nothing is remembered. */
    remember: (chosen: readonly Option[]) => {
      const isNew = (option: Option) => !chosen.some((other) => getOptionValue(other) === getOptionValue(option))
      setRemembered(chosen.length > 0 ? [...chosen, ...remembered.filter(isNew)] : [])
    },
  }
}
