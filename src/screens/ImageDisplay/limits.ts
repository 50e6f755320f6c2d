/** The smallest and the largest scale. */
export const minPinch = 1
export const maxPinch = 6

interface Size {
  width: number
  height: number
}

/** Before it is known. */
export const noSize: Size = { width: 0, height: 0 }

export function newValueWithLimits(value: number, min: number, max: number) {
  'worklet'
  return Math.min(Math.max(value, min), max)
}

/** What a pinch makes of the scale that it began with. */
export function getScale(base: number, pinch: number) {
  'worklet'
  return newValueWithLimits(base * pinch, minPinch, maxPinch)
}

/**
 * How far an image may be moved each way, so that what it covers without zoom stays covered. Until its own size is
 * known, it counts as large as its view.
 */
export function getOffsetLimits(scale: number, view: Size, image: Size) {
  'worklet'
  const fit = Math.min(view.width / image.width, view.height / image.height)
  const shown = image.width && image.height ? { width: image.width * fit, height: image.height * fit } : view
  return { x: ((scale - 1) * shown.width) / 2, y: ((scale - 1) * shown.height) / 2 }
}
