import { Dialog, ScrollingDialogContent, useTheme, type DialogProps } from '@habitra/native-ui'

/** A dialog's surface, for whatever goes on it. */
export function BlankDialog({ children, ...props }: DialogProps) {
  const { rounding } = useTheme()
  return (
    <Dialog {...props}>
      <ScrollingDialogContent style={{ borderRadius: rounding.xxl }}>{children}</ScrollingDialogContent>
    </Dialog>
  )
}
