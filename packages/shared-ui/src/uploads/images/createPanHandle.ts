import { PanResponder } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import type { CropBox, CropGesture, HandleCropGesture, Point } from './cropGestures'

/** The box while a finger leads it: only these change, and nothing is drawn again. */
export interface LiveBox {
  boxPosition: SharedValue<Point>
  boxWidth: SharedValue<number>
  boxHeight: SharedValue<number>
}

interface PanHandleOptions extends LiveBox, Pick<CropGesture, 'layout' | 'aspectRatio'> {
  onMove: HandleCropGesture
  /** Told where the box stands once the finger has gone. */
  setCrop: (box: CropBox) => void
}

/** The smallest box that the corners can be drawn together to. */
const MINIMUM = 32

export function createPanHandle({ onMove, setCrop, ...options }: PanHandleOptions) {
  let start: CropBox | undefined
  const end = () => setCrop(getBox(options))
  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant: () => {
      start = getBox(options)
    },
    onPanResponderMove: (_event, gestureState) => {
      if (start) moveBox(options, onMove, start, gestureState)
    },
    // A dialog may scroll, but not with the finger that leads the box.
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
  })
}

export const getBox = ({ boxPosition, boxWidth, boxHeight }: LiveBox): CropBox => ({
  position: boxPosition.get(),
  width: boxWidth.get(),
  height: boxHeight.get(),
})

export function moveBox(
  { boxPosition, boxWidth, boxHeight, layout, aspectRatio }: Omit<PanHandleOptions, 'onMove' | 'setCrop'>,
  onMove: HandleCropGesture,
  start: CropBox,
  gestureState: CropGesture['gestureState'],
) {
  const box = onMove({
    gestureState,
    boxPositionStart: start.position,
    boxWidthStart: start.width,
    boxHeightStart: start.height,
    boxPosition: boxPosition.get(),
    boxWidth: boxWidth.get(),
    boxHeight: boxHeight.get(),
    layout,
    // A narrow strip of a picture has no room for more.
    minWidth: Math.min(MINIMUM, layout.width, layout.height * (aspectRatio ?? Infinity)),
    minHeight: Math.min(MINIMUM, layout.height),
    aspectRatio,
  })
  boxPosition.set(box.position)
  boxWidth.set(box.width)
  boxHeight.set(box.height)
}
