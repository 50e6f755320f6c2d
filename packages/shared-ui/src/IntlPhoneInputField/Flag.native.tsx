import { SvgXml } from 'react-native-svg'
import { flags, flagStyle, type FlagProps } from './flags'

export const Flag = ({ countryCode, size }: FlagProps) => <SvgXml xml={flags[countryCode]} style={flagStyle(size)} />
