import { Typography, type TypographyProps } from '../Typography'
import { useBannerColors } from './colors'

/** A text in the colour of the banner around it. */
export function BannerText({ style, ...props }: TypographyProps) {
  const { text } = useBannerColors()
  return <Typography {...props} style={[{ color: text }, style]} />
}

export function BannerTitle({ style, ...props }: TypographyProps) {
  const { title } = useBannerColors()
  return <BannerText variation="semibold.title.five" {...props} style={[{ color: title }, style]} />
}
