import { Typography, type TypographyProps } from '../Typography'
import { plainText } from '../Text/plainText'

/** The label beside a checkbox, a radio button, a switch or an upload. */
export const CheckboxLabel = ({
  color = 'inputLabelText',
  variation = 'semibold.title.six',
  ...props
}: TypographyProps) => <Typography {...plainText} {...props} variation={variation} color={color} />
