/*
 * Draws the services' marks as vector graphics from shapes and words, for the table in
 * MarketplaceLogo.tsx. Each SVG has a fixed `viewBox`, so its coordinates are independent of the
 * size passed in, which only scales the whole. Colours that would vanish on a dark background are
 * switched by the theme.
 */
import { ShoppingCart } from '@habitra/icons'
import { Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import Svg, { Circle, Path, Rect, Text } from 'react-native-svg'
import { common } from '../../utils/strings'

/** In points or as a share of what is around it. */
export interface LogoProps {
  width: string
  height: string
}

interface WordProps {
  children: string
  /** Where it begins, and how far it reaches. */
  x: number
  /**
   * In units of the `viewBox`, like the other numbers here, so `x` plus `width` must not exceed
   * its width.
   */
  width: number
  /** Of the line that the letters stand on. */
  y: number
  size: number
  fill: string
}

/** The services' names in the app's own letters: their logos are theirs. */
function Word({ width, size, ...props }: WordProps) {
  const { fonts } = useTheme()
  // `textLength` with `spacingAndGlyphs` stretches or squeezes the letters to exactly `width`,
  // whatever the font's own measures. `fontSize` comes after the font's styles so that it wins
  // over a size among them.
  return <Text {...props} {...fonts.semibold} fontSize={size} textLength={width} lengthAdjust="spacingAndGlyphs" />
}

/**
 * Needs no theme, since it brings its own white plate. The border's stroke reaches 1.63 beyond the
 * rectangle on each side: 1.6 + 270.8 + 1.63 is about 274, the full width of the `viewBox`.
 */
export const WorksWithAlexaLogo = (size: LogoProps) => (
  <Svg {...size} viewBox="0 0 274 109" fill="none">
    <Rect x={1.6} y={1.6} width={270.8} height={105.6} rx={13.2} fill="white" stroke="#323E48" strokeWidth={3.26} />
    <Word x={22} width={92} y={48} size={32} fill="#323E48">
      works
    </Word>
    <Word x={46} width={67} y={82} size={32} fill="#323E48">
      with
    </Word>
    <Word x={156} width={95} y={58} size={38} fill="#00A0DC">
      alexa
    </Word>
    <Path d="M160 68c24 17 60 18 84 3M236 67l11 1-4 10" stroke="#00A0DC" strokeWidth={4} strokeLinecap="round" />
    <Rect x={133} y={14.8} width={3.26} height={79.2} fill="#323E48" />
  </Svg>
)

/**
 * The word is spelled with a dotless ı because the circle draws the dot in its own colour. An
 * ordinary i would show two dots.
 */
export function RingLogo(size: LogoProps) {
  const { isDarkMode } = useTheme()
  return (
    <Svg {...size} viewBox="0 0 150 94" fill="none">
      <Circle cx={43.2} cy={5.2} r={5.15} fill="#1C9AD6" />
      <Word x={0} width={150} y={71} size={80} fill={isDarkMode ? '#fff' : '#535556'}>
        rıng
      </Word>
    </Svg>
  )
}

/**
 * The word runs from 38 to 120, the right edge, which leaves the space before it to the four
 * circles.
 */
export function WorksWithGoogleLogo(size: LogoProps) {
  const { isDarkMode } = useTheme()
  return (
    <Svg {...size} viewBox="0 0 120 27" fill="none">
      <Word x={38} width={82} y={17.5} size={15} fill={isDarkMode ? '#fff' : '#000'}>
        Hey Google
      </Word>
      <Circle cx={27.6} cy={7.4} r={2} fill="#34A853" />
      <Circle cx={21.5} cy={12.1} r={4} fill="#EA4335" />
      <Circle cx={21.5} cy={22.2} r={4.7} fill="#FBBC04" />
      <Circle cx={8.06} cy={8.06} r={8.06} fill="#4285F4" />
    </Svg>
  )
}

export function LivlyLogo(size: LogoProps) {
  const { colors, isDarkMode } = useTheme()
  const color = isDarkMode ? '#F9877E' : '#323535'
  // The strokes have the colour of a raised surface, so on such a surface they look cut out of the
  // disc. They must be drawn after it. The `h0` pieces of the path have no length and show as dots
  // only because of the round line caps.
  const cut = { stroke: colors.backgroundRaised, strokeWidth: 2.5, strokeLinecap: 'round' } as const
  return (
    <Svg {...size} viewBox="0 0 100 33" fill="none">
      <Circle cx={13.3} cy={13.3} r={13.3} fill={color} />
      <Path d="m7 15 6-6 3 3M19.5 11.5l-6 6-3-3M18.5 7.5h0M8 19h0" {...cut} strokeLinejoin="round" />
      <Word x={37.6} width={62.4} y={25} size={31} fill={color}>
        livly
      </Word>
    </Svg>
  )
}

/**
 * The star ends at 18 and the word stands on 31, so larger letters would soon run into it.
 */
export function GreystarLogo(size: LogoProps) {
  const { isDarkMode } = useTheme()
  const color = isDarkMode ? '#fff' : '#1F3A5F'
  return (
    <Svg {...size} viewBox="0 0 100 33" fill="none">
      <Path d="M50 1l2.2 6.3L58.5 9.5l-6.3 2.2L50 18l-2.2-6.3-6.3-2.2 6.3-2.2Z" fill={color} />
      <Word x={2} width={96} y={31} size={14} fill={color}>
        GREYSTAR
      </Word>
    </Svg>
  )
}

/**
 * Takes no size, unlike the others: the icon is always 40 points, and the label below it is
 * translated text that may wrap.
 */
export function DeviceStoreLogo() {
  const { colors } = useTheme()
  return (
    <View style={{ alignItems: 'center' }}>
      <ShoppingCart size={40} color={colors.textPrimary} />
      <Typography style={{ textAlign: 'center' }}>{common.localeStrings.device_store}</Typography>
    </View>
  )
}
