/*
 * Maps each status to a theme colour, shared by badge and banner so that both agree.
 */
import { useTheme } from '@habitra/tokens'

export type StatusKind = 'default' | 'knowledge' | 'info' | 'warning' | 'error' | 'success'

/** Gives the colour that stands for a status. */
export function useStatusColor() {
  const { colors, colorByMode } = useTheme()
  // The `Record` type makes a new `StatusKind` fail the type check until it has a colour here.
  const statusColors: Record<StatusKind, string> = {
    default: colorByMode('gray600', 'gray400'),
    knowledge: colors.infoPrimary,
    info: colors.infoPrimary,
    warning: colors.warningPrimary,
    error: colors.errorPrimary,
    success: colors.successPrimary,
  }
  return (status: StatusKind) => statusColors[status]
}
