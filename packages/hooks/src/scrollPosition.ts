/*
 * Works out from layout and scroll events how wide a row's content is, whether it overflows its
 * container and which arrows to show. Children add their widths one at a time, while the
 * container's width and the scroll position are simply replaced. Events may come in either order,
 * because each case computes the arrows afresh from its own value and those already stored.
 */
import { otherwise } from '@habitra/utils'

export const initialScrollState = {
  xPosition: 0,
  layoutWidth: 0,
  /** Of the children and the gaps between them. */
  contentWidth: 0,
  contentGap: 0,
  scrollInterval: 0,
  childrenCalculated: 0,
  isOverflowing: false,
  showBackwardScrollArrow: false,
  showForwardScrollArrow: false,
}

export type ScrollState = typeof initialScrollState

type LayoutPayload = { width: number; height: number; numberOfChildren?: number }

export type ScrollAction =
  | { type: 'onScroll'; payload: { x: number } }
  | { type: 'onContainerLayout' | 'onContentLayout'; payload: LayoutPayload }

/** Which way a row can be scrolled. */
const getArrows = (x: number, layoutWidth: number, contentWidth: number) => ({
  showBackwardScrollArrow: layoutWidth < contentWidth && x !== 0,
  showForwardScrollArrow: layoutWidth < contentWidth && x + layoutWidth < contentWidth,
})

export function reducer(state: ScrollState, action: ScrollAction): ScrollState {
  switch (action.type) {
    case 'onScroll': {
      const { x } = action.payload
      return { ...state, xPosition: x, ...getArrows(x, state.layoutWidth, state.contentWidth) }
    }
    case 'onContainerLayout': {
      const { width } = action.payload
      return {
        ...state,
        layoutWidth: width,
        isOverflowing: width < state.contentWidth,
        ...getArrows(state.xPosition, width, state.contentWidth),
      }
    }
    case 'onContentLayout':
      return addChild(state, action.payload)
    default:
      return otherwise(action, state)
  }
}

/** Children are counted once each, as far as their number is known: a later change of their size is passed over. */
function addChild(state: ScrollState, { width, numberOfChildren }: LayoutPayload): ScrollState {
  // Once the known number is reached, the same state object goes back. With a number of 0 that
  // holds from the start; without a number nothing stops the adding.
  if (numberOfChildren !== undefined && state.childrenCalculated === numberOfChildren) return state
  // A gap comes with the first child too, so the sum has no gap too many only if it starts one gap
  // below zero: -8 + 108 + 128 + 88 = 316.
  const contentWidth = state.contentWidth + width + state.contentGap
  // `state.contentWidth` is still the width before this child: a third child of 80 after 228 gives
  // 80 + 228 / 3 = 156.
  return {
    ...state,
    contentWidth,
    isOverflowing: contentWidth > state.layoutWidth,
    ...getArrows(state.xPosition, state.layoutWidth, contentWidth),
    childrenCalculated: state.childrenCalculated + (numberOfChildren ? 1 : 0),
    scrollInterval: numberOfChildren ? width + state.contentWidth / numberOfChildren : 100,
  }
}
