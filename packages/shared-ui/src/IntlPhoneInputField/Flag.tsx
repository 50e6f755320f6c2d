import { Image } from 'react-native'
import { flags, flagStyle, type FlagProps } from './flags'

/** The browser draws a flag's own file. */
export const Flag = ({ countryCode, size }: FlagProps) => (
  <Image source={{ uri: `data:image/svg+xml,${encodeURIComponent(flags[countryCode])}` }} style={flagStyle(size)} />
)
