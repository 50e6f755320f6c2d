import { AnimatedTypography, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated'
import { crashReporting } from '../../bridges/crashReporting'
import { customFont } from '../../hooks/branding'
import { bigHeaderMaxScrollValuePx, collapse } from './collapse'

interface NavigationHeaderBigTitleProps {
  title: string
  /** Stands at the end of the line. */
  headerSide?: () => ReactNode
  scrollValue?: SharedValue<number>
  /** Whether it goes as the screen scrolls, as in a header. In the screen's own content it scrolls along. */
  shouldCollapse?: boolean
  /** Whether no small title takes its place: that is otherwise the one for screen readers. */
  isOnlyTitle?: boolean
  style?: StyleProp<ViewStyle>
}

/** A screen's title in large letters. */
export const NavigationHeaderBigTitle = ({ shouldCollapse = false, ...props }: NavigationHeaderBigTitleProps) =>
  shouldCollapse ? <CollapsingTitle {...props} /> : <PlainTitle {...props} />

function PlainTitle({ title, headerSide, isOnlyTitle = false, style }: NavigationHeaderBigTitleProps) {
  return (
    <View style={[styles.line, { overflow: 'hidden' }, style]}>
      <View aria-hidden={!isOnlyTitle} style={{ flexShrink: 1 }}>
        <Title>{title}</Title>
      </View>
      {headerSide?.()}
    </View>
  )
}

function CollapsingTitle({ title, headerSide, scrollValue, style }: NavigationHeaderBigTitleProps) {
  const resting = useSharedValue(0)
  const scroll = scrollValue ?? resting
  // A long title takes a second line.
  const height = useSharedValue(LINE_HEIGHT)
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    height.set(Math.max(LINE_HEIGHT, Math.round(layout.height)))

  const { paddingTop, marginBottom, ...rest } = StyleSheet.flatten(style) ?? {}
  const above = typeof paddingTop === 'number' ? paddingTop : 0
  const below = typeof marginBottom === 'number' ? marginBottom : 0
  const shrink = useAnimatedStyle(() => ({
    height: collapse(scroll, bigHeaderMaxScrollValuePx, height.get() + above, 0),
    marginBottom: collapse(scroll, bigHeaderMaxScrollValuePx, below, 0),
  }))
  return (
    <Animated.View style={[{ overflow: 'hidden' }, rest, shrink]}>
      <View onLayout={onLayout} style={[styles.line, styles.atFoot]}>
        <View aria-hidden style={{ flexShrink: 1 }}>
          <Title>{title}</Title>
        </View>
        {headerSide?.()}
      </View>
    </Animated.View>
  )
}

/** What unmasks it is a view, too, on phones: the caller says how wide it may get. */
function Title({ children }: { children: string }) {
  const { colors } = useTheme()
  return (
    <crashReporting.Unmasked>
      <AnimatedTypography
        role="heading"
        aria-level={1}
        variation="bold.title.two"
        style={{ color: colors.textTitle, fontFamily: customFont('Rubik', '600') }}
      >
        {children}
      </AnimatedTypography>
    </crashReporting.Unmasked>
  )
}

const LINE_HEIGHT = 32

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  atFoot: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})
