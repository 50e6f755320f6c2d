import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import type { ViewProps } from 'react-native'
import { Box } from '../Box'

interface PopoverPanelProps extends ViewProps {
  /** In a wide window; without it the content decides. A narrow window is filled. */
  width?: number
}

/** The surface of what a popover shows. */
export function PopoverPanel({ width, style, ...props }: PopoverPanelProps) {
  const { shadows, spacing } = useTheme()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const sheet = {
    ...shadows.shadowFixedBottom,
    width: '100%',
    paddingVertical: spacing.xl,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  } as const
  return <Box {...props} style={[{ flexShrink: 1 }, isNarrow ? sheet : { ...shadows.lg, width }, style]} />
}
