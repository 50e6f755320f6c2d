import { Typography, type TypographyProps } from '../Typography'
import { useBannerColors } from './colors'

/** A text in the colour of the banner around it. */
export function BannerText({ style, ...props }: TypographyProps) {
  const { text } = useBannerColors()
  return <Typography {...props} style={[{ color: text }, style]} />
}

/** Banners stand right below the title of a page, whatever comes after them. */
export function BannerTitle({ style, ...props }: TypographyProps) {
  const { title } = useBannerColors()
  return <BannerText variation="semibold.title.five" aria-level={2} {...props} style={[{ color: title }, style]} />
}
