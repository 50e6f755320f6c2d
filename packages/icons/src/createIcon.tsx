import type { ComponentType } from 'react'
import type { SvgProps } from 'react-native-svg'

export interface IconProps extends Omit<SvgProps, 'color' | 'width' | 'height'> {
  color: string
  /** 24 when absent. */
  size?: number
}

/** Any icon of the set, as views take them in their properties. */
export type IconComponent = ComponentType<IconProps>

type Weight = 'regular' | 'bold' | 'fill'
type Glyph = ComponentType<{ color?: string; size?: number; weight?: Weight }>

/** The plain icons are thin lines, `Bold` ones thick lines, `Solid` ones filled. */
export const createIcon = (Glyph: Glyph, weight: Weight = 'regular'): IconComponent =>
  function Icon({ size = 24, ...props }) {
    return <Glyph {...props} size={size} weight={weight} />
  }
