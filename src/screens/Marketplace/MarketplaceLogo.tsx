/*
 * Picks the drawing for a type of service and centres it in a box as wide as its surroundings. The
 * table supplies the drawing, its share of the box and the box's shape, and the caller can
 * override the last two.
 */
import type { ComponentType } from 'react'
import { View } from 'react-native'
import type { MarketplaceLogoType } from '../../utils/marketplace'
import {
  DeviceStoreLogo,
  GreystarLogo,
  LivlyLogo,
  RingLogo,
  WorksWithAlexaLogo,
  WorksWithGoogleLogo,
  type LogoProps,
} from './logos'

interface Look {
  Logo: ComponentType<LogoProps>
  /** Of the place that it stands in. */
  size: string
  /** Width to height. */
  ratio: number
}

/**
 * The `Record` type demands a look for each logo type, so a new type doesn't compile until it is
 * added here.
 */
const looks: Record<MarketplaceLogoType, Look> = {
  'Amazon Alexa': { Logo: WorksWithAlexaLogo, size: '80%', ratio: 2.5 },
  'Google Assistant': { Logo: WorksWithGoogleLogo, size: '80%', ratio: 4.4 },
  Ring: { Logo: RingLogo, size: '56%', ratio: 1.6 },
  'Device Store': { Logo: DeviceStoreLogo, size: '100%', ratio: 1 },
  Livly: { Logo: LivlyLogo, size: '70%', ratio: 4 },
  Greystar: { Logo: GreystarLogo, size: '90%', ratio: 2 },
}

interface MarketplaceLogoProps extends Partial<LogoProps> {
  type: MarketplaceLogoType
  /**
   * Gives logos of different shapes a box of the same shape, as the cards do with 2. When left
   * out, the look's own `ratio` applies.
   */
  aspectRatio?: number
}

/** The mark of a service, in the middle of the place that it is given. */
export function MarketplaceLogo({ type, aspectRatio, width, height }: MarketplaceLogoProps) {
  // The single `size` stands in for both width and height. Ring at 56% in a box of 160 by 80 gets
  // 89.6 by 44.8.
  const { Logo, size, ratio } = looks[type]
  return (
    <View
      aria-hidden
      style={{
        width: '100%',
        margin: 'auto',
        alignItems: 'center',
        justifyContent: 'center',
        aspectRatio: aspectRatio ?? ratio,
      }}
    >
      <Logo width={width ?? size} height={height ?? size} />
    </View>
  )
}
