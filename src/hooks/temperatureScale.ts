import { FAHRENHEIT, type TemperatureUnit } from '@habitra/formatters'
import { useMutation } from '@tanstack/react-query'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { useUnitQuery } from './units'

/** A developer's choice for this run of the app. */
const forcedTemperatureScaleAtom = atom<TemperatureUnit | undefined>(undefined)
forcedTemperatureScaleAtom.debugLabel = 'forcedTemperatureScaleAtom'

/** How the unit's temperatures are shown; devices always carry degrees Fahrenheit. */
export function useTemperatureScale() {
  const forced = useAtomValue(forcedTemperatureScaleAtom)
  const { data: unit } = useUnitQuery()
  return forced ?? (unit?.data.temperature_scale || FAHRENHEIT)
}

export function useSetDevModeForcedTemperatureScale() {
  const force = useSetAtom(forcedTemperatureScaleAtom)
  return useMutation({ mutationFn: async (scale: TemperatureUnit) => force(scale) })
}
