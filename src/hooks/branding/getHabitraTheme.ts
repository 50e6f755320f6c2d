import { createTheme, themes, type ThemeFactory } from '@habitra/tokens'
import { processColor } from 'react-native'
import type { Branding } from '../../app/store/atoms/branding'

const built = new WeakMap<object, ThemeFactory>()
const unbranded = {}

/** The app's theme, in the community's colours where it has some. The same branding gives the same theme. */
export function getHabitraTheme(branding?: Branding): ThemeFactory {
  const key = branding ?? unbranded
  const { primary, secondary } = branding?.colorAliases ?? {}
  const theme = built.get(key) ?? createHabitraTheme({ primary: readable(primary), secondary: readable(secondary) })
  built.set(key, theme)
  return theme
}

/** With a colour that nobody can read, such as one without its #, buttons would be white on white. */
const readable = (color: unknown) => (typeof color === 'string' && processColor(color) != null ? color : undefined)

/** In dark mode the community's primary colour might not stand out: there only the secondary one is used. */
const createHabitraTheme = ({ primary, secondary }: Branding['colorAliases']) =>
  createTheme({
    name: 'Habitra',
    extend: themes.habitra,
    customRoundingGlobals: () => ({ md: 8 }),
    customRoundingAliases: ({ xxl }) => ({ raisedSurface: xxl, banner: xxl }),
    customDerivedColors: () => ({ gray075: '#F6F7F9', redSalmon500: '#E43F1B' }),

    customColorAliases: ({ white, gray075, gray100, gray800, gray900 }, mode) =>
      mode === 'light'
        ? {
            primary: primary || gray900,
            secondary: secondary || gray900,
            textPrimary: gray900,
            backgroundContainer: white,
            pageBackground: white,
            backgroundContainerHover: gray075,
          }
        : {
            primary: white,
            secondary: secondary || gray100,
            textPrimary: white,
            backgroundContainer: gray900,
            pageBackground: gray900,
            backgroundContainerHover: gray800,
          },

    customColorComponentAliases: ({ white, gray050, gray200, gray700, gray800, gray900 }, _aliases, mode) => {
      const isLight = mode === 'light'
      const colour = isLight ? primary || gray900 : gray050
      const hover = isLight ? (primary ? `${primary}CC` : gray700) : gray200
      return {
        switchActiveBackground: colour,
        switchTrackActiveBackground: isLight ? colour : white,
        buttonBackgroundPrimaryHover: hover,
        buttonTextPrimaryInverse: colour,
        buttonTextPrimaryInverseHover: hover,
        buttonStrokePrimary: colour,
        buttonStrokePrimaryHover: hover,
        inputStrokeFocused: colour,
        inputBackground: isLight ? gray050 : gray800,
      }
    },

    customShadows: ({ black }) => {
      const soft = {
        shadowColor: black,
        shadowOffset: { width: 0, height: 1 },
        shadowOpacity: 0.15,
        shadowRadius: 3,
        elevation: 1,
      }
      return { card: soft, box: soft }
    },
  })
