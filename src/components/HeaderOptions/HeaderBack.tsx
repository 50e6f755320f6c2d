import { ChevronLeft } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'

/** The chevron that leads back. */
export function HeaderBack() {
  const { colors, spacing } = useTheme()
  return <ChevronLeft color={colors.textPrimary} size={spacing.xl} />
}
