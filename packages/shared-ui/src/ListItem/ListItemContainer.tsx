import { useTheme } from '@habitra/tokens'
import type { PropsWithChildren, ReactNode } from 'react'
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { HStack } from '../Stack'

export interface ListItemContainerProps extends PropsWithChildren, Pick<ViewProps, 'accessible' | 'role' | 'testID'> {
  leftDetail?: ReactNode
  rightDetail?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A row of a list; its height comes from what stands in it. */
export function ListItemContainer({ children, leftDetail, rightDetail, style, ...props }: ListItemContainerProps) {
  const { colors, spacing } = useTheme()
  return (
    <View
      {...props}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          paddingLeft: leftDetail ? 0 : spacing.md,
          paddingRight: spacing.md,
          backgroundColor: colors.backgroundContainer,
        },
        style,
      ]}
    >
      {leftDetail && <ListItemLeftDetail>{leftDetail}</ListItemLeftDetail>}
      <View style={{ flex: 1, flexDirection: 'row' }}>{children}</View>
      {rightDetail && <ListItemRightDetail>{rightDetail}</ListItemRightDetail>}
    </View>
  )
}

export const ListItemLeftDetail = ({ children }: PropsWithChildren) => (
  <HStack width={64} spacing={16} align="center" justify="center">
    {children}
  </HStack>
)

export function ListItemRightDetail({ children }: PropsWithChildren) {
  const { spacing } = useTheme()
  return (
    <HStack spacing={16} align="center" style={{ marginLeft: spacing.xs }}>
      {children}
    </HStack>
  )
}
