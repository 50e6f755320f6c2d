import { Platform } from 'react-native'

/** The font to name for a weight of a family; the app carries the semibold one. */
export function customFont(family: string, weight: string) {
  if (weight === '600') return Platform.OS === 'ios' ? `${family}-SemiBold` : `${family}SemiBold`
  console.warn(`Unsupported font ${family} weight ${weight}`)
  return family
}
