import { atom } from 'jotai'

/** A community's own branding. Colours are hex texts with their #. */
export interface Branding {
  colorAliases: { primary?: string | null; secondary?: string | null }
  imageAliases: {
    /** A picture of the community. */
    image_url?: string | null
    tovrin_logo?: { light?: string | null; dark?: string | null }
  }
}

/** Undefined when the unit's community has no branding of its own. */
export const BrandingAtom = atom<Branding | undefined>(undefined)
BrandingAtom.debugLabel = 'BrandingAtom'
