import { useLayout } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useEffect, type ComponentType } from 'react'
import { Platform, Pressable } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { ActionSheetBaseProps } from './ActionSheetBase'

interface BottomSheetProps extends ActionSheetBaseProps {
  ActionSheet: ComponentType<ActionSheetBaseProps>
  /** Brings the sheet in or, when it turns false, out. */
  isOpen: boolean
  onClosed: () => void
}

/** The sheet at the foot of the window, over a backdrop that closes it. */
export function BottomSheet({ ActionSheet, isOpen, onClosed, ...sheet }: BottomSheetProps) {
  const { colors, shadows } = useTheme()
  const { layout, onLayout } = useLayout()
  const progress = useSharedValue(0)

  useEffect(() => {
    const onEnd = (finished?: boolean) => {
      'worklet'
      if (finished && !isOpen) scheduleOnRN(onClosed)
    }
    progress.set(withSpring(isOpen ? 1 : 0, { overshootClamping: true }, onEnd))
  }, [progress, isOpen, onClosed])

  // In the browser the sheet fades in where it stands.
  const height = Platform.OS === 'web' ? 0 : (layout?.height ?? 500)
  const dim = useAnimatedStyle(() => ({ opacity: progress.get() * 0.6 }))
  const rise = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * height }],
  }))

  return (
    <>
      <AnimatedPressable
        aria-hidden
        tabIndex={-1}
        onPress={() => sheet.onCancel(sheet.targetId)}
        style={[
          { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%', backgroundColor: colors.gray900 },
          { pointerEvents: isOpen ? 'auto' : 'none' },
          dim,
        ]}
      />
      <ActionSheet
        {...sheet}
        key={sheet.targetId}
        onLayout={onLayout}
        containerStyle={[
          { position: 'absolute', bottom: 0, left: 0, width: '100%', alignItems: 'center' },
          { pointerEvents: isOpen ? 'auto' : 'none' },
          Platform.OS === 'web' ? shadows.shadowFixedBottom : shadows.lg,
          rise,
        ]}
        style={{ width: '100%', maxWidth: '100%' }}
      />
    </>
  )
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)
