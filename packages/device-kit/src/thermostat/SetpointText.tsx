import { plainText, Typography, type TypographyProps } from '@habitra/shared-ui'

/** Stands for a setpoint that isn't known. */
export const unknownSetpoint = '--'

/** A setpoint as it is shown. Screen readers tell how it changes. */
export const SetpointText = ({ children, ...props }: TypographyProps & { children: string }) => (
  <Typography
    // That it isn't known for a moment, as at each return to the app, is no change: a new text isn't told.
    key={String(children === unknownSetpoint)}
    {...plainText}
    aria-live="polite"
    {...props}
  >
    {children}
  </Typography>
)
