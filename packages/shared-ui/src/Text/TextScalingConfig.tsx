import { createContext, useContext, type PropsWithChildren } from 'react'

interface TextScaling {
  /** Whether texts follow the phone's font size. */
  allowFontScaling?: boolean
  maxFontSizeMultiplier?: number
}

const TextScalingContext = createContext<TextScaling>({ allowFontScaling: true })

export const useTextScaling = () => useContext(TextScalingContext)

export const TextScalingConfig = ({
  allowFontScaling,
  maxFontSizeMultiplier,
  children,
}: PropsWithChildren<TextScaling>) => (
  <TextScalingContext value={{ allowFontScaling, maxFontSizeMultiplier }}>{children}</TextScalingContext>
)
