import { Spacer } from '@habitra/native-ui'
import { spacingGlobals } from '@habitra/tokens'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** In layout units. */
interface SafeSpaceProps {
  minHeight?: number
  /** For phones without an inset on that side. */
  fallbackHeight?: number
  extraHeight?: number
}

const getHeight = (inset: number, { minHeight = 0, fallbackHeight = 0, extraHeight = 0 }: SafeSpaceProps) =>
  Math.max(minHeight, inset || fallbackHeight) + extraHeight

const SafeSpaceTop = (props: SafeSpaceProps) => <Spacer height={getHeight(useSafeAreaInsets().top, props)} />

const SafeSpaceBottom = ({ fallbackHeight = spacingGlobals.md, ...props }: SafeSpaceProps) => (
  <Spacer height={getHeight(useSafeAreaInsets().bottom, { ...props, fallbackHeight })} />
)

/** Keeps scrolled content clear of the phone's own bars. */
export const SafeSpace = { Top: SafeSpaceTop, Bottom: SafeSpaceBottom }
