import { ChevronRight } from '@habitra/icons'
import {
  ListItemTouchableContainer,
  plainText,
  Typography,
  useTheme,
  type ListItemTouchableProps,
  type TypographyProps,
} from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'

export interface TriggerListItemProps extends Pick<
  ListItemTouchableProps,
  'onPress' | 'accessibilityHint' | 'disabled'
> {
  title?: string
  subtitle?: string
  /** Stands behind the texts. */
  icon?: ReactNode
  /** Of the texts. */
  color?: TypographyProps['color']
  underline?: boolean
  /** Laid over the row's own. */
  containerProps?: ListItemTouchableProps
}

/** A row that leads to where something is edited. */
export function TriggerListItem({
  title,
  subtitle,
  icon,
  color,
  underline = false,
  containerProps,
  ...props
}: TriggerListItemProps) {
  const { colors, spacing } = useTheme()
  return (
    <ListItemTouchableContainer
      role="button"
      rightDetail={<ChevronRight color={colors.primary} />}
      style={{ minHeight: 75, marginVertical: spacing.xxs }}
      {...props}
      {...containerProps}
    >
      <View style={{ flex: 1, justifyContent: 'center', paddingVertical: spacing.md }}>
        {title && (
          <Typography variation="regular.body.medium" color={color ?? 'textTitle'}>
            {title}
          </Typography>
        )}
        {subtitle && (
          <Typography
            {...plainText}
            variation={title ? 'semibold.title.five' : 'regular.body.medium'}
            color={color}
            numberOfLines={2}
            style={underline && { textDecorationLine: 'underline' }}
          >
            {subtitle}
          </Typography>
        )}
      </View>
      {icon && <View style={{ justifyContent: 'center' }}>{icon}</View>}
    </ListItemTouchableContainer>
  )
}
