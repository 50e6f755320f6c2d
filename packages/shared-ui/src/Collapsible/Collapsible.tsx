import { ChevronDown, ChevronUp } from '@habitra/icons'
import { useLayout, useWebEvent } from '@habitra/hooks'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { useRef, useState, type PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { useKitTexts } from '../kitTexts'
import { Pressable } from '../PressableOpacity'
import { Skeleton } from '../Skeleton'
import { Typography } from '../Typography'
import { Fade } from './Fade'
import { useHeightSteps } from './useHeightSteps'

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
  const area = useHeightSteps({
    step: isOpen ? 1 : 0,
    heights: content && [maxHeight, content.height],
    margins: [16, 0],
    duration: animationTiming,
  })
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
            <Fade colors={gradientColors} solidFrom={0.92} style={{ flex: 1 }} />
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
