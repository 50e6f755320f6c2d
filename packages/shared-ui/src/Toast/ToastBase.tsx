import { dimensionQueries } from '@habitra/hooks'
import {
  CheckCircleSolid,
  Close,
  ExclamationCircleSolid,
  InformationSolid,
  WarningSolid,
  type IconComponent,
} from '@habitra/icons'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { useWindowDimensions, type ViewProps } from 'react-native'
import { Box } from '../Box'
import { useOwnTexts } from '../kitTexts'
import { HStack, VStack } from '../Stack'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'
import { english, spanish } from './strings'
import { ToastAction } from './ToastAction'

export interface ToastBaseProps extends Pick<ViewProps, 'onLayout'> {
  /** "error", "success", "warning" or "info"; with any other word the toast is grey. */
  status?: string
  title?: string
  message?: string
  action?: { label: string; onPress: () => void }
  /** In place of the icon of the status; null for none. */
  icon?: IconComponent | null
  closeLabel?: string
  /** What the close button does. */
  animateOut?: () => void
}

const looks = new Map<string | undefined, [ThemeColor, IconComponent]>([
  ['error', ['errorPrimary', ExclamationCircleSolid]],
  ['success', ['successPrimary', CheckCircleSolid]],
  ['warning', ['warningPrimary', WarningSolid]],
  ['info', ['infoPrimary', InformationSolid]],
])

/** The card of a toast. */
export function ToastBase({ status, title, message, action, icon, closeLabel, animateOut, onLayout }: ToastBaseProps) {
  const { colors, colorByMode, shadows, spacing } = useTheme()
  const texts = useOwnTexts(english, spanish)
  const isCompact = dimensionQueries.isSmall(useWindowDimensions())
  const [colorName, StatusIcon] = looks.get(status) ?? [undefined, InformationSolid]
  const accent = colorName ? colors[colorName] : colorByMode('gray600', 'gray400')
  const Icon = icon === undefined ? StatusIcon : icon
  return (
    <Box
      onLayout={onLayout}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: spacing.md,
          width: isCompact ? '100%' : 434,
          borderLeftWidth: 4,
          borderLeftColor: accent,
        },
        shadows.toast,
      ]}
    >
      {!isCompact && Icon && <Icon size={32} color={accent} />}
      <VStack spacing={4} style={{ flex: 1 }}>
        <Typography {...plainText} variation={isCompact ? 'semibold.title.five' : 'semibold.title.four'}>
          {title}
        </Typography>
        <Typography
          variation={isCompact ? 'regular.caption.large' : 'regular.body.medium'}
          style={{ color: colorByMode('gray700', 'gray100') }}
        >
          {message}
        </Typography>
      </VStack>
      <HStack spacing={spacing.xs} align="center">
        {action && (
          <ToastAction isSmall={isCompact} aria-label={action.label} onPress={() => action.onPress()}>
            {action.label}
          </ToastAction>
        )}
        <ToastAction
          isSmall={isCompact}
          aria-label={closeLabel ?? texts.close}
          onPress={() => animateOut?.()}
          style={{ width: isCompact ? 28 : 36, paddingHorizontal: isCompact ? spacing.xxs : spacing.xs }}
        >
          <Close size={isCompact ? 16 : 24} color={colorByMode('gray900', 'gray100')} />
        </ToastAction>
      </HStack>
    </Box>
  )
}
