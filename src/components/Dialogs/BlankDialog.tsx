import { Dialog, DialogContent, useTheme, type DialogProps } from '@habitra/native-ui'

/** A dialog's surface, for whatever goes on it. */
export function BlankDialog({ children, ...props }: DialogProps) {
  const { rounding } = useTheme()
  return (
    <Dialog {...props}>
      <DialogContent style={{ borderRadius: rounding.xxl }}>{children}</DialogContent>
    </Dialog>
  )
}
