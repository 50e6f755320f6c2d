interface Size {
  width: number
  height: number
}

export interface Point {
  x: number
  y: number
}

/** In points from the top left corner of the crop area. */
export interface CropBox extends Size {
  position: Point
}

/** How far a finger has come since it took the box, which stood at the start values then and stands where it was led since. */
export interface CropGesture {
  gestureState: { dx: number; dy: number }
  boxPositionStart: Point
  boxWidthStart: number
  boxHeightStart: number
  boxPosition: Point
  boxWidth: number
  boxHeight: number
  /** Of the crop area. */
  layout: Size
  minWidth: number
  minHeight: number
  /** Width over height; absent for a free box. */
  aspectRatio?: number
}

export type HandleCropGesture = (gesture: CropGesture) => CropBox

/** The whole box follows the finger as far as the edges. */
export const handleBoxMove: HandleCropGesture = ({
  gestureState: { dx, dy },
  boxPositionStart: { x, y },
  boxWidth: width,
  boxHeight: height,
  layout,
}) => ({
  position: {
    x: Math.max(0, Math.min(x + dx, layout.width - width)),
    y: Math.max(0, Math.min(y + dy, layout.height - height)),
  },
  width,
  height,
})

export const handleDragTL: HandleCropGesture = (gesture) => dragCorner(gesture, { isLeft: true, isTop: true })
export const handleDragTR: HandleCropGesture = (gesture) => dragCorner(gesture, { isLeft: false, isTop: true })
export const handleDragBL: HandleCropGesture = (gesture) => dragCorner(gesture, { isLeft: true, isTop: false })
export const handleDragBR: HandleCropGesture = (gesture) => dragCorner(gesture, { isLeft: false, isTop: false })

/** One corner follows the finger, the opposite one stays. */
function dragCorner(gesture: CropGesture, { isLeft, isTop }: { isLeft: boolean; isTop: boolean }): CropBox {
  const { gestureState, boxPositionStart: start, boxWidthStart, boxHeightStart, aspectRatio, layout } = gesture
  const { minWidth, minHeight } = gesture
  const right = start.x + boxWidthStart
  const bottom = start.y + boxHeightStart
  const room = { width: isLeft ? right : layout.width - start.x, height: isTop ? bottom : layout.height - start.y }

  let width = boxWidthStart + (isLeft ? -gestureState.dx : gestureState.dx)
  let height = aspectRatio ? width / aspectRatio : boxHeightStart + (isTop ? -gestureState.dy : gestureState.dy)
  if (width > room.width || ((isLeft || aspectRatio) && height > room.height)) {
    width = gesture.boxWidth
    height = gesture.boxHeight
  }
  if (width < minWidth) {
    width = minWidth
    if (aspectRatio) height = minWidth / aspectRatio
  }
  if (!aspectRatio) height = Math.max(minHeight, Math.min(height, room.height))
  return { position: { x: isLeft ? right - width : start.x, y: isTop ? bottom - height : start.y }, width, height }
}
