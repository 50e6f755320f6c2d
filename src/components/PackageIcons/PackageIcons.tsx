import {
  Bag,
  Box,
  CoatHanger,
  Email,
  Flower,
  Kitchen,
  LargeBox,
  QuestionCircleBorder,
  Tube,
  type IconComponent,
} from '@habitra/icons'
import { Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { IconTile } from '../IconTile'

const kinds: Partial<Record<string, IconComponent>> = {
  'handheld-box': Box,
  'large-box': LargeBox,
  bag: Bag,
  envelope: Email,
  tube: Tube,
  'dry-cleaning': CoatHanger,
  flowers: Flower,
  food: Kitchen,
}

/** What kind of package it is, on a tile. */
export function PackageTypeIcon({ subType, size = 34 }: { subType: string | undefined; size?: number }) {
  const { colors } = useTheme()
  const Icon = kinds[subType ?? ''] ?? QuestionCircleBorder
  return (
    <IconTile>
      <Icon size={size} color={colors.textTitle} />
    </IconTile>
  )
}

/** Letters, disc and text in the manner of each carrier; the logos are theirs. */
const carriers: Partial<Record<string, [letters: string, disc: string, text: string]>> = {
  ups: ['UPS', '#4A2C1A', '#FFC24A'],
  usps: ['USPS', '#2B3F7A', '#FFFFFF'],
  fedex: ['FDX', '#4B2A7B', '#FFFFFF'],
  dhl: ['DHL', '#F7C62F', '#B3121B'],
  amazon: ['AMZ', '#20303D', '#FFB14A'],
}

/** Who has brought it. An unknown carrier is always 32 wide. */
export function CarrierIcon({ carrier, size = 32 }: { carrier: string | null; size?: number }) {
  const { colorByMode, colors } = useTheme()
  const known = carrier !== null && Object.hasOwn(carriers, carrier) ? carriers[carrier] : undefined
  const [letters, disc, text] = known ?? ['?', colorByMode('gray200', 'gray600'), colors.textTitle]
  const diameter = known ? size : 32
  return (
    <View
      aria-hidden
      style={{
        width: diameter,
        height: diameter,
        borderRadius: diameter / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: disc,
      }}
    >
      <Typography weight="bold" allowFontScaling={false} style={{ fontSize: diameter / 3.4, color: text }}>
        {letters}
      </Typography>
    </View>
  )
}
