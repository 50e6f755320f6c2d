import { useLayout, useWebEvent } from '@habitra/hooks'
import { ChevronDown } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { moveFocusOn, outOfReach } from '@habitra/utils'
import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Fade } from '../Collapsible/Fade'
import { useHeightSteps } from '../Collapsible/useHeightSteps'
import { Hoverable } from '../Hoverable'
import { useKitTexts } from '../kitTexts'
import { Pressable } from '../PressableOpacity'
import { Skeleton } from '../Skeleton'
import { Typography } from '../Typography'

const truncatedHeight = 300
/** Less than this would hide too little to be worth a press. */
const longHeight = truncatedHeight + 80

interface AccordionContentProps {
  children?: ReactNode
  isLoading?: boolean
  isExpanded: boolean
  /** Milliseconds. */
  animationTiming?: number
  truncate?: boolean
  /** Where the keyboard goes on once all is shown. */
  header?: RefObject<View | null>
}

/** What a panel opens; the end of long content waits for one more press. */
export function AccordionContent({
  children,
  isLoading = false,
  isExpanded,
  animationTiming = 150,
  truncate = true,
  header,
}: AccordionContentProps) {
  const { layout, onLayout } = useLayout()
  const height = layout?.height ?? 0
  const isLong = truncate && height >= longHeight
  const { isFull, showAll } = useFullState(isExpanded)
  const area = useHeightSteps({
    step: !isExpanded ? 0 : isFull ? 2 : 1,
    heights: layout || !isExpanded ? [0, isLong ? truncatedHeight : height, height] : undefined,
    margins: [0, 16, 16],
    duration: animationTiming,
  })

  const content = useRef<View>(null)
  // The keyboard reaches what is cut off, too.
  useWebEvent(content, 'focusin', showAll)
  useEffect(() => {
    if (isFull) moveFocusOn(header?.current)
  }, [isFull, header])

  return (
    <>
      <Animated.View
        aria-hidden={!isExpanded}
        {...(isExpanded ? undefined : outOfReach)}
        style={[{ overflow: 'hidden', paddingHorizontal: 16 }, area]}
      >
        <View ref={content} onLayout={onLayout}>
          {isLoading && <Skeleton textType="body" />}
          {typeof children === 'string' || typeof children === 'number' ? (
            <Typography>{children}</Typography>
          ) : (
            children
          )}
        </View>
      </Animated.View>
      {isExpanded && isLong && !isFull && <ViewMore onPress={showAll} />}
    </>
  )
}

/** A panel that was closed opens in part again. */
function useFullState(isExpanded: boolean) {
  const [isFull, setFull] = useState(false)
  if (isFull && !isExpanded) setFull(false)
  return { isFull, showAll: () => setFull(true) }
}

function ViewMore({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme()
  const { viewMore } = useKitTexts()
  return (
    <View style={{ alignItems: 'center' }}>
      <View
        pointerEvents="none"
        style={{ position: 'absolute', top: -truncatedHeight - 5, width: '100%', height: truncatedHeight }}
      >
        <Fade solidFrom={0.8} style={{ flex: 1 }} />
      </View>
      <Hoverable>
        {({ hovered }) => (
          <Pressable
            role="button"
            onPress={onPress}
            style={{ flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 16 }}
          >
            <Typography variation="regular.caption.large" color={hovered ? 'secondary' : 'primary'} selectable={false}>
              {viewMore}
            </Typography>
            <ChevronDown size={16} color={hovered ? colors.secondary : colors.primary} />
          </Pressable>
        )}
      </Hoverable>
    </View>
  )
}
