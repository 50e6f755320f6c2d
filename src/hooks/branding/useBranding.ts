import { isEqual } from '@habitra/utils'
import { useAtom, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { BrandingAtom, type Branding } from '../../app/store/atoms/branding'
import { toText } from '../../utils/readableRecords'
import type { UnitListEntry } from '../../utils/units'
import { useCurrentUnitListType } from '../units'

/** The community's branding and its setter. The app's themes follow it. */
export const useBrandingTheme = () => useAtom(BrandingAtom)

export function useUnitCustomBranding() {
  const setBranding = useSetAtom(BrandingAtom)
  return {
    /** A unit without branding brings back the app's own; without a unit nothing changes. */
    setUnitCustomBranding: (entry?: UnitListEntry) => {
      // Equal branding keeps its identity, so that the app isn't drawn again.
      if (entry) setBranding((old) => (isEqual(old, getBranding(entry)) ? old : getBranding(entry)))
    },
    resetBranding: () => setBranding(undefined),
  }
}

/** A phone can't draw a logo whose address is no text, and the failure would take the whole dashboard along. */
function getBranding({ custom_branding_config: config }: UnitListEntry): Branding | undefined {
  if (!config) return undefined
  const { primary_color, secondary_color, image_url, tovrin_logo } = config
  return {
    colorAliases: { primary: primary_color, secondary: secondary_color },
    imageAliases: {
      image_url: toText(image_url),
      tovrin_logo: { light: toText(tovrin_logo?.light), dark: toText(tovrin_logo?.dark) },
    },
  }
}

/** Keeps the branding in step with the current unit. Signed out, the app has its own. */
export function useUnitCustomBrandingEffect({
  authenticated,
  onboarded,
}: Record<'authenticated' | 'onboarded', boolean>) {
  const unit = useCurrentUnitListType()
  const { setUnitCustomBranding, resetBranding } = useUnitCustomBranding()

  useEffect(() => {
    if (!authenticated) resetBranding()
    else if (onboarded) setUnitCustomBranding(unit)
  }, [authenticated, onboarded, unit, setUnitCustomBranding, resetBranding])
}
