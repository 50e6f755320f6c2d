/*
 * Draws one item of a rating as full, half or empty, in colours that follow the light or dark mode
 * unless `color` is given.
 */
import { Star, StarSolid, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/shared-ui'
import { View } from 'react-native'
import type { Fill } from './marks'

export interface RatingIconLook {
  FillIcon?: IconComponent
  EmptyIcon?: IconComponent
  /** Of what is filled. */
  color?: string
  size?: number
}

export function RatingIcon({
  fill,
  FillIcon = StarSolid,
  EmptyIcon = Star,
  color,
  size = 24,
}: RatingIconLook & { fill: Fill }) {
  const { colorByMode } = useTheme()
  const filled = <FillIcon size={size} color={color ?? colorByMode('orange600', 'orange400')} />
  if (fill === 'full') return filled
  if (fill === 'none') return <EmptyIcon size={size} color={colorByMode('gray400', 'gray500')} />
  // A grey icon lies beneath, and a box half as wide cuts off the filled one on top: at size 24,
  // its left 12 show.
  return (
    <View>
      <FillIcon size={size} color={colorByMode('gray200', 'gray700')} />
      <View style={{ position: 'absolute', width: size / 2, height: size, overflow: 'hidden' }}>{filled}</View>
    </View>
  )
}
