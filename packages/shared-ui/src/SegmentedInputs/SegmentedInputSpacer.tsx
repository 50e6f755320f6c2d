/*
 * Draws the text between two boxes, greyed with its row and hidden from screen readers; it throws
 * outside `SegmentedInputs`, which provides the row it reads.
 */
import { Typography } from '../Typography'
import { useSegmentedRow } from './SegmentedInputs'

interface SegmentedInputSpacerProps {
  /** What stands between two boxes, such as "/". */
  children: string
  /** At both sides. */
  padding?: number
}

export function SegmentedInputSpacer({ children, padding = 4 }: SegmentedInputSpacerProps) {
  const { disabled } = useSegmentedRow()
  return (
    <Typography aria-hidden color={disabled ? 'inputTextDisabled' : 'inputText'} style={{ paddingHorizontal: padding }}>
      {children}
    </Typography>
  )
}
