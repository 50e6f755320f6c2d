/*
 * Draws a full-width strip with an icon, a title and text buttons, all in one foreground colour
 * over the background of the status. It holds no state: what it shows comes from its props, and
 * showing or dismissing it is up to whoever renders it. The row wraps, so the actions can move
 * below the message.
 */
import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Typography } from '../Typography'
import { useStatusColor, type StatusKind } from './status'
import { TextActions, type TextAction } from './TextActions'

export interface StatusBannerProps {
  title?: string
  /** Gives the colour where there is no `status`. */
  type?: StatusKind
  status?: StatusKind
  icon?: IconComponent
  actions?: readonly TextAction[]
  /** Of the title. */
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
}

/** A strip in the colour of a status, with a line of text and what can be done. */
export function StatusBanner({
  title,
  type = 'default',
  status,
  icon: Icon,
  actions = [],
  numberOfLines = 2,
  style,
}: StatusBannerProps) {
  const { colors, isDarkMode, rounding, shadows, spacing } = useTheme()
  const getColor = useStatusColor()
  // Looks at `status` and not at `type`: a banner with only `type` 'warning' has the warning
  // background but, in light mode, white text. Dark mode takes dark text for every status.
  const color = status === 'warning' || isDarkMode ? colors.gray900 : colors.white
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'center',
          columnGap: spacing.md,
          rowGap: spacing.xs,
          width: '100%',
          padding: spacing.md,
          borderRadius: rounding.md,
          backgroundColor: getColor(status ?? type),
        },
        shadows.regular,
        style,
      ]}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 }}>
        {Icon && (
          <View>
            <Icon size={24} color={color} />
          </View>
        )}
        {title && (
          <Typography variation="semibold.caption.large" numberOfLines={numberOfLines} style={{ color, flexShrink: 1 }}>
            {title}
          </Typography>
        )}
      </View>
      {actions.length > 0 && <TextActions actions={actions} color={color} spacing={12} />}
    </View>
  )
}
