import { OpenSans_300Light } from '@expo-google-fonts/open-sans/300Light'
import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular'
import { OpenSans_600SemiBold } from '@expo-google-fonts/open-sans/600SemiBold'
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold'
import { Rubik_600SemiBold } from '@expo-google-fonts/rubik/600SemiBold'
import type { LoadFonts } from './types'

/** Family, weight and file; here a file's module is its address. */
const faces = [
  ['Open Sans', '300', OpenSans_300Light],
  ['Open Sans', '400', OpenSans_400Regular],
  ['Open Sans', '600', OpenSans_600SemiBold],
  ['Open Sans', '700', OpenSans_700Bold],
  // A name of its own for the one weight: no text of it is ever thickened by the browser.
  ['RubikSemiBold', '100 900', Rubik_600SemiBold],
] as const

/** The browser fetches a file once a text needs it, so there is nothing to wait for. */
export const loadFonts: LoadFonts = async () => {
  for (const [family, weight, file] of faces) {
    document.fonts.add(new FontFace(family, `url(${file})`, { weight, display: 'swap' }))
  }
}
