import openSans300 from '@fontsource/open-sans/files/open-sans-latin-300-normal.woff2'
import openSans400 from '@fontsource/open-sans/files/open-sans-latin-400-normal.woff2'
import openSans600 from '@fontsource/open-sans/files/open-sans-latin-600-normal.woff2'
import openSans700 from '@fontsource/open-sans/files/open-sans-latin-700-normal.woff2'
import openSansMore300 from '@fontsource/open-sans/files/open-sans-latin-ext-300-normal.woff2'
import openSansMore400 from '@fontsource/open-sans/files/open-sans-latin-ext-400-normal.woff2'
import openSansMore600 from '@fontsource/open-sans/files/open-sans-latin-ext-600-normal.woff2'
import openSansMore700 from '@fontsource/open-sans/files/open-sans-latin-ext-700-normal.woff2'
import rubik600 from '@fontsource/rubik/files/rubik-latin-600-normal.woff2'
import type { LoadFonts } from './types'

// English and Spanish need the first range alone; names and messages may need the second.
const latin =
  'U+0000-00FF, U+0131, U+0152-0153, U+02BB-02BC, U+02C6, U+02DA, U+02DC, U+2000-206F, U+20AC, U+2122, U+2191, U+2193, U+2212'
const moreLatin = 'U+0100-0130, U+0132-0151, U+0154-02BA, U+1E00-1E9F, U+1EF2-1EFF, U+2113, U+2C60-2C7F'

/** Family, weight, characters and file. */
const faces = [
  ['Open Sans', '300', latin, openSans300],
  ['Open Sans', '400', latin, openSans400],
  ['Open Sans', '600', latin, openSans600],
  ['Open Sans', '700', latin, openSans700],
  ['Open Sans', '300', moreLatin, openSansMore300],
  ['Open Sans', '400', moreLatin, openSansMore400],
  ['Open Sans', '600', moreLatin, openSansMore600],
  ['Open Sans', '700', moreLatin, openSansMore700],
  // Declared for every weight, so that the browser never thickens its letters by itself.
  ['RubikSemiBold', '100 900', latin, rubik600],
] as const

/** The browser fetches a file once a text needs it, so there is nothing to wait for. */
export const loadFonts: LoadFonts = async () => {
  for (const [family, weight, unicodeRange, file] of faces) {
    document.fonts.add(new FontFace(family, `url(${file})`, { weight, unicodeRange, display: 'swap' }))
  }
}
