import { useWebEvent, useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useEffect, useRef, type ComponentProps } from 'react'
import { Platform, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { useKitTexts } from '../kitTexts'
import { Pressable } from '../PressableOpacity'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'
import { ActionSheetItem, ActionSheetPopoverItem } from './ActionSheetItem'
import type { ActionSheetAction } from './context'
import { focusItem } from './focusItem'

export interface ActionSheetBaseProps {
  /** What the phone keeps for itself at the window's edges. */
  deviceInsets?: { top: number; left: number; right: number; bottom: number }
  actions: readonly ActionSheetAction[]
  description: string
  targetId: string
  cancelText?: string
  onCancel: (targetId: string) => void
  onLayout?: (event: LayoutChangeEvent) => void
  /** Of the layer that moves. */
  containerStyle?: ComponentProps<typeof Animated.View>['style']
  /** Of the sheet itself. */
  style?: StyleProp<ViewStyle>
}

/** A short list of actions: a sheet at the foot of a narrow window, a menu in a wide one. */
export function ActionSheetBase({
  deviceInsets,
  actions,
  description,
  targetId,
  cancelText,
  onCancel,
  onLayout,
  containerStyle,
  style,
}: ActionSheetBaseProps) {
  const { colorByMode, spacing, rounding, shadows } = useTheme()
  const { cancel } = useKitTexts()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const menu = useMenuKeys()

  const onClose = () => onCancel(targetId)
  const Item = isNarrow ? ActionSheetItem : ActionSheetPopoverItem
  return (
    <Animated.View style={containerStyle}>
      <View
        ref={menu}
        role="menu"
        aria-label={description || undefined}
        tabIndex={Platform.OS === 'web' ? 0 : undefined}
        onLayout={onLayout}
        style={[
          isNarrow ? { minWidth: 320, maxWidth: 375 } : { paddingVertical: spacing.md, borderRadius: rounding.md },
          // Its items show where the keyboard is.
          { backgroundColor: colorByMode('white', 'gray800'), outlineWidth: 0 },
          shadows.regular,
          style,
        ]}
      >
        {isNarrow && <Header text={description} />}
        {actions.map(({ onPress, ...action }) => (
          <Item key={action.label} {...action} onPress={() => onPress({ onClose })} />
        ))}
        {isNarrow && <CancelRow label={cancelText ?? cancel} bottomInset={deviceInsets?.bottom} onPress={onClose} />}
      </View>
    </Animated.View>
  )
}

/** In the browser the keyboard comes into the menu when it shows, and moves in it by the arrow keys. */
function useMenuKeys() {
  const menu = useRef<View>(null)
  useEffect(() => {
    if (Platform.OS === 'web') menu.current?.focus()
  }, [])
  useWebEvent(menu, 'keydown', (event) => {
    if (event.currentTarget instanceof HTMLElement) focusItem(event.currentTarget, event)
  })
  return menu
}

function Header({ text }: { text: string }) {
  const { colorByMode, spacing } = useTheme()
  return (
    <View
      style={{
        padding: spacing.sm,
        borderWidth: 1,
        borderBottomWidth: 0,
        borderColor: colorByMode('gray200', 'gray600'),
        backgroundColor: colorByMode('gray050', 'gray700'),
      }}
    >
      <Typography numberOfLines={1} style={{ color: colorByMode('gray500', 'gray200'), textAlign: 'center' }}>
        {text}
      </Typography>
    </View>
  )
}

function CancelRow({ label, bottomInset, onPress }: { label: string; bottomInset?: number; onPress: () => void }) {
  const { colors, spacing } = useTheme()
  return (
    <Pressable
      role="menuitem"
      onPress={() => onPress()}
      style={{
        paddingHorizontal: spacing.xl,
        paddingTop: spacing.md,
        paddingBottom: bottomInset || spacing.md,
        backgroundColor: colors.primary,
      }}
    >
      <Typography
        {...plainText}
        type="title3"
        color="textPrimaryInverse"
        selectable={false}
        style={{ textAlign: 'center' }}
      >
        {label}
      </Typography>
    </Pressable>
  )
}
