export interface FontFace {
  fontFamily: string
  fontWeight?: '300' | '400' | '600' | '700'
}

export type FontWeightName = 'light' | 'regular' | 'semibold' | 'bold'
export type ThemeFonts = Record<FontWeightName, FontFace>

const fontFamily = "'Open Sans', sans-serif"

/** The browser knows one family in four weights; on phones each weight is a font of its own. */
export const createFonts = (platform: string): ThemeFonts =>
  platform === 'web'
    ? {
        light: { fontFamily, fontWeight: '300' },
        regular: { fontFamily, fontWeight: '400' },
        semibold: { fontFamily, fontWeight: '600' },
        bold: { fontFamily, fontWeight: '700' },
      }
    : {
        light: { fontFamily: 'OpenSans-Light' },
        regular: { fontFamily: 'OpenSans-Regular' },
        semibold: { fontFamily: 'OpenSans-SemiBold' },
        bold: { fontFamily: 'OpenSans-Bold' },
      }
