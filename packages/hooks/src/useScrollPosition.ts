import { useReducer } from 'react'
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { initialScrollState, reducer } from './scrollPosition'

interface ScrollPositionOptions {
  /** Without it, each layout of a child counts as one more child. */
  numberOfChildren?: number
  /** Between two children. */
  contentGap?: number
}

const getScrollLocation = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => ({
  x: nativeEvent.contentOffset.x,
})

/** Whether a row that scrolls sideways needs arrows, and how far one of them leads. */
export function useScrollPosition({ numberOfChildren, contentGap = 0 }: ScrollPositionOptions = {}) {
  const [state, dispatch] = useReducer(reducer, {
    ...initialScrollState,
    contentGap,
    // There is one gap fewer than there are children.
    contentWidth: -contentGap,
  })
  const reportLayout = (type: 'onContainerLayout' | 'onContentLayout') => (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout
    dispatch({ type, payload: { width, height, numberOfChildren } })
  }
  return {
    xPosition: state.xPosition,
    layoutWidth: state.layoutWidth,
    contentWidth: state.contentWidth,
    isOverflowing: state.isOverflowing,
    scrollInterval: state.scrollInterval,
    showBackwardScrollArrow: state.showBackwardScrollArrow,
    showForwardScrollArrow: state.showForwardScrollArrow,
    onContentLayout: reportLayout('onContentLayout'),
    getScrollLocation,
    scrollViewProps: {
      onLayout: reportLayout('onContainerLayout'),
      onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) =>
        dispatch({ type: 'onScroll', payload: getScrollLocation(event) }),
    },
  }
}
