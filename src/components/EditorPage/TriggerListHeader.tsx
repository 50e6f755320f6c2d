import { Typography, useTheme } from '@habitra/native-ui'
import { customFont } from '../../hooks/branding'

/** The title of a section. */
export function TriggerListHeader({ children }: { children: string }) {
  const { spacing } = useTheme()
  return (
    <Typography
      aria-level={2}
      variation="semibold.title.five"
      style={{ margin: spacing.md, fontFamily: customFont('Rubik', '600') }}
    >
      {children}
    </Typography>
  )
}
