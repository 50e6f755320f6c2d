import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { CloseButton } from './CloseButton'
import { Popover, type PopoverProps } from './Popover'

interface BottomDrawerProps extends Omit<PopoverProps, 'avoidKeyboard' | 'dialogMode'> {
  /** As high as its content when absent. */
  maxHeight?: number
  hasCloseButton?: boolean
}

/** The app's usual sheet at the foot of the screen: menus, lists to choose from, explanations. */
export function BottomDrawer({ children, style, maxHeight, hasCloseButton = true, ...props }: BottomDrawerProps) {
  const { spacing } = useTheme()
  return (
    <Popover {...props}>
      <View pointerEvents="box-none" style={{ flexShrink: 1, marginBottom: spacing.sm, maxHeight }}>
        <View style={[{ flexShrink: 1, margin: spacing.md }, style]}>{children}</View>
        {hasCloseButton && (
          <CloseButton
            size="x-small"
            onPress={() => props.onClose()}
            style={{ marginTop: spacing.md, marginBottom: spacing.xxxl }}
          />
        )}
      </View>
    </Popover>
  )
}
