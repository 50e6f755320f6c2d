import type { CountryEntry } from '@habitra/utils'
import * as drawings from 'country-flag-icons/string/3x2'
import { StyleSheet } from 'react-native'

export const flags: Record<CountryEntry['countryCode'], string> = drawings

export interface FlagProps extends Pick<CountryEntry, 'countryCode'> {
  /** The width: a flag is two thirds as high. */
  size: number
}

export const flagStyle = (size: number) => ({
  width: size,
  height: (size * 2) / 3,
  borderRadius: 2,
  // Some flags are white at their edge.
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: '#80808080',
})
