import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren, ReactElement } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Box } from '../Box'
import { styles, Text } from '../Text'
import { useRowLook } from './useRowLook'

export interface LegacyCardProps extends PropsWithChildren {
  /** Stands in place of `title`, as `children` in place of `body` and `footer` in place of `annotation`. */
  header?: ReactElement
  title?: string
  body?: string
  footer?: ReactElement
  annotation?: string
  style?: StyleProp<ViewStyle>
}

/** A raised card of a title, a text and a note, or of what the caller draws instead. */
export function LegacyCard({ header, title, children, body, footer, annotation, style }: LegacyCardProps) {
  const { spacing } = useTheme()
  const { muted } = useRowLook()
  const apart = { marginBottom: spacing.md }
  return (
    <Box style={style}>
      {header ? (
        <View style={apart}>{header}</View>
      ) : (
        title && <Text style={[styles.titleStyle.three, apart]}>{title}</Text>
      )}
      {children ? (
        <View style={apart}>{children}</View>
      ) : (
        body && <Text style={[styles.bodyStyle.normal, apart]}>{body}</Text>
      )}
      {footer ? (
        <View>{footer}</View>
      ) : (
        annotation && <Text style={[styles.captionStyle.normal, { color: muted }]}>{annotation}</Text>
      )}
    </Box>
  )
}

/** Between cards, for the separator slot of their list. */
export const LegacyCardFlatListSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ width: '100%', height: 16 }, style]} />
)
