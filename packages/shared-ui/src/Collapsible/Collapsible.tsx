import { ChevronDown, ChevronUp } from '@habitra/icons'
import { useLayout, useWebEvent } from '@habitra/hooks'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { hexToRgba } from '@habitra/utils'
import { useEffect, useRef, useState, type PropsWithChildren } from 'react'
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useKitTexts } from '../kitTexts'
import { LinearGradient } from '../LinearGradient'
import { Skeleton } from '../Skeleton'
import { Typography } from '../Typography'

export interface CollapsibleProps extends PropsWithChildren {
  /** Whether all is shown at first; a later change opens or closes it. */
  expanded?: boolean
  /** Hears of every press on the toggle. */
  setExpanded?: (isOpen: boolean) => void
  /** While collapsed. */
  maxHeight?: number
  /** Milliseconds. */
  animationTiming?: number
  isLoading?: boolean
  /** Whether a press on the fading content opens it. */
  canOpenOnCollapsedPress?: boolean
  /** Of the fade, from its clear end to its solid one. */
  gradientColors?: readonly [ThemeColor, ThemeColor, ThemeColor]
  /** Of the content's area. */
  style?: StyleProp<ViewStyle>
  viewMoreStyle?: StyleProp<ViewStyle>
  /** Of the row with the toggle. */
  collapserStyle?: StyleProp<ViewStyle>
}

/** Shows the beginning of long content, and the rest on request. */
export function Collapsible({
  children,
  expanded = false,
  setExpanded,
  maxHeight = 200,
  animationTiming = 150,
  isLoading = false,
  canOpenOnCollapsedPress = true,
  gradientColors = ['pageBackground', 'pageBackground', 'pageBackground'],
  style,
  viewMoreStyle,
  collapserStyle,
}: CollapsibleProps) {
  const { colors } = useTheme()
  const { viewLess, viewMore } = useKitTexts()
  const { isOpen, toggle } = useOpenState(expanded, setExpanded)
  const { layout: content, onLayout } = useLayout()
  const area = useAreaStyle({ isOpen, maxHeight, contentHeight: content?.height, duration: animationTiming })
  const contentRef = useRef<View>(null)
  // The keyboard reaches what is cut off, too.
  useWebEvent(contentRef, 'focusin', () => {
    if (!isOpen) toggle()
  })
  const Chevron = isOpen ? ChevronUp : ChevronDown
  return (
    <View>
      <Animated.View style={[{ overflow: 'hidden' }, area, style]}>
        <View ref={contentRef} onLayout={onLayout}>
          {isLoading && <Skeleton />}
          {children}
        </View>
      </Animated.View>
      <View style={[{ alignItems: 'center', justifyContent: 'center' }, collapserStyle]}>
        {!isOpen && (
          <Pressable
            role="none"
            aria-hidden
            tabIndex={-1}
            disabled={!canOpenOnCollapsedPress}
            onPress={toggle}
            style={{ position: 'absolute', bottom: '100%', left: 0, right: 0, height: maxHeight, marginBottom: 14 }}
          >
            <Fade colors={gradientColors} />
          </Pressable>
        )}
        <Pressable
          role="button"
          aria-expanded={isOpen}
          onPress={toggle}
          style={[
            { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: isOpen ? 8 : 0, paddingBottom: 16 },
            viewMoreStyle,
          ]}
        >
          <Typography variation="regular.caption.large" color="primary" selectable={false}>
            {isOpen ? viewLess : viewMore}
          </Typography>
          <Chevron size={16} color={colors.primary} />
        </Pressable>
      </View>
    </View>
  )
}

function Fade({ colors: names }: { colors: readonly [ThemeColor, ThemeColor, ThemeColor] }) {
  const { colors } = useTheme()
  return (
    <LinearGradient
      colors={[hexToRgba(colors[names[0]], 0), hexToRgba(colors[names[1]], 0.9), hexToRgba(colors[names[2]], 1)]}
      locations={[0.5, 0.92, 1]}
      style={{ flex: 1 }}
    />
  )
}

function useOpenState(expanded: boolean, setExpanded?: (isOpen: boolean) => void) {
  const [isOpen, setOpen] = useState(expanded)
  const [lastExpanded, setLastExpanded] = useState(expanded)
  if (expanded !== lastExpanded) {
    setLastExpanded(expanded)
    setOpen(expanded)
  }
  const toggle = () => {
    setOpen(!isOpen)
    setExpanded?.(!isOpen)
  }
  return { isOpen, toggle }
}

interface Area {
  isOpen: boolean
  maxHeight: number
  /** Absent until it is measured; until then nothing shows. */
  contentHeight?: number
  duration: number
}

function useAreaStyle({ isOpen, maxHeight, contentHeight, duration }: Area) {
  const collapse = useSharedValue(isOpen ? 0 : 1)
  useEffect(() => {
    collapse.set(withTiming(isOpen ? 0 : 1, { duration, easing: Easing.out(Easing.ease) }))
  }, [collapse, isOpen, duration])
  return useAnimatedStyle(() => {
    if (contentHeight === undefined) return { opacity: 0 }
    const part = collapse.get()
    return { opacity: 1, height: contentHeight + part * (maxHeight - contentHeight), marginBottom: 16 * part }
  })
}
