import { useTheme, type ColorByMode, type ThemeColor } from '@habitra/tokens'
import { createContext, useContext } from 'react'

interface BannerColors {
  background: ThemeColor
  border: ThemeColor
  /** Of the title, the actions and the icon. */
  title: ColorByMode
  text: ColorByMode
}

const colors = (
  background: ThemeColor,
  border: ThemeColor,
  title: ColorByMode = ['textTitle'],
  text: ColorByMode = ['textTitle'],
): BannerColors => ({ background, border, title, text })

/** On a light ground in the dark mode, too. */
const onLight: ColorByMode = ['textTitle', 'textTitleInverse']

const table = {
  pink: colors('pinkMutedBackground', 'pinkPrimary'),
  lightPurple: colors('lightPurpleMutedBackground', 'lightPurplePrimary'),
  purple: colors('purpleMutedBackground', 'purplePrimary'),
  deepPurple: colors('deepPurpleMutedBackground', 'deepPurplePrimary'),
  indigo: colors('indigoMutedBackground', 'indigoPrimary'),
  lightBlue: colors('lightBlueMutedBackground', 'lightBluePrimary'),
  blue: colors('blueMutedBackground', 'bluePrimary'),
  cyan: colors('turquoiseMutedBackground', 'turquoisePrimary'),
  teal: colors('tealMutedBackground', 'tealPrimary'),
  turquoise: colors('turquoiseMutedBackground', 'turquoisePrimary'),
  lightGreen: colors('lightGreenMutedBackground', 'lightGreenPrimary', onLight, onLight),
  green: colors('greenMutedBackground', 'greenPrimary', onLight, onLight),
  lime: colors('limeMutedBackground', 'limePrimary'),
  yellow: colors('yellowMutedBackground', 'yellowPrimary'),
  amber: colors('amberMutedBackground', 'amberPrimary'),
  orange: colors('orangeMutedBackground', 'orangePrimary'),
  deepOrange: colors('redSalmonMutedBackground', 'redSalmonPrimary'),
  redSalmon: colors('redSalmonMutedBackground', 'redSalmonPrimary'),
  brown: colors('brownMutedBackground', 'brownPrimary'),
  slate: colors('slateMutedBackground', 'slatePrimary'),
  info: colors('infoMutedBackground', 'infoPrimary', ['infoText']),
  success: colors('successMutedBackground', 'successPrimary', ['successText']),
  error: colors('errorMutedBackground', 'errorPrimary', ['errorText', 'error200']),
  warning: colors('warningMutedBackground', 'warningPrimary', ['warningText']),
  primary: colors('backgroundMuted', 'primary'),
}

export type BannerColor = keyof typeof table

export const bannerColors = Object.keys(table) as BannerColor[]

/** The colour of the banner around a view. */
export const BannerColorContext = createContext<BannerColor>('primary')

/** The colours of the named banner, else of the one around the calling view. */
export function useBannerColors(color?: BannerColor) {
  const enclosing = useContext(BannerColorContext)
  const { colors, colorByMode } = useTheme()
  const { background, border, title, text } = table[color ?? enclosing]
  return {
    background: colors[background],
    border: colors[border],
    title: colorByMode(...title),
    text: colorByMode(...text),
  }
}
