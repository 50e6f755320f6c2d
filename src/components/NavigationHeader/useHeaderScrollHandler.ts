import {
  useFocusEffect,
  useNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { useWindowDimensions } from 'react-native'
import { useAnimatedScrollHandler, useReducedMotion, useSharedValue, type SharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { StackNavigation, StackOptions } from '../navigation'
import { maxScrollValuePx } from './collapse'
import { useScreenReaderEnabled } from './useScreenReaderEnabled'

type Publish = (options: Pick<StackOptions, 'scrollValue'>) => void

/**
 * Collapses the header as the screen scrolls. The handler goes to the screen's animated list, the value to the header
 * by `publish`: the `setOptions` of the screen or, inside tabs, of the one around them. With a screen reader or reduced
 * motion the header stays collapsed.
 */
export function useHeaderScrollHandler(publish?: Publish) {
  const isScreenReaderEnabled = useScreenReaderEnabled()
  const isMotionReduced = useReducedMotion()
  const isPinned = isScreenReaderEnabled || isMotionReduced
  const restingValue = isPinned ? maxScrollValuePx : 0
  const scrollValue = useSharedValue(restingValue)
  useEffect(() => scrollValue.set(restingValue), [scrollValue, restingValue])

  const { top, bottom } = useSafeAreaInsets()
  const visibleHeight = useWindowDimensions().height - top - bottom
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset, contentSize }) => {
    if (!isPinned && contentSize.height >= visibleHeight) scrollValue.set(contentOffset.y)
  })

  usePublished(scrollValue, publish)
  return { scrollHandler, scrollValue }
}

/** For a page that may stand under tabs: the header above them belongs to the stack around the tabs. */
export function useStackHeaderScrollHandler() {
  const navigation = useNavigation<StackNavigation<ParamListBase>>()
  const inStack =
    navigation.getState().type === 'stack' ? navigation : navigation.getParent<StackNavigation<ParamListBase>>()
  return useHeaderScrollHandler(inStack?.setOptions)
}

/**
 * With a timer, so that on a change of tabs the old one clears the value before the new one sets its own: a tab that is
 * opened for the first time gets the focus before the old one loses it. A page that is only covered keeps its header as
 * it is: coming back, it would jump from below an open one.
 */
function usePublished(scrollValue: SharedValue<number>, publish?: Publish) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const { key } = useRoute()
  useFocusEffect(
    // `useFocusEffect` runs again for every new function.
    useCallback(() => {
      if (!publish) return
      const timer = setTimeout(() => publish({ scrollValue }))
      return () => {
        clearTimeout(timer)
        const { type, routes, index } = navigation.getState()
        const isOtherTabOpen = type === 'tab' && routes[index]?.key !== key
        if (isOtherTabOpen) publish({ scrollValue: undefined })
      }
    }, [publish, scrollValue, navigation, key]),
  )
}
