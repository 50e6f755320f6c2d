/*
 * Runs the crop handlers on one fixed box and compares the whole box that comes back. Each case
 * gives a handler, the finger's way, an aspect ratio or none, and the expected x, y, width and
 * height. No case needs a rendered component, since the handlers are plain functions.
 */
import { handleBoxMove, handleDragBL, handleDragBR, handleDragTL, handleDragTR } from './cropGestures'

/** From a box of 100 by 80 at 50, 40 in an area of 300 by 200, which was last seen where it began. */
test.each([
  ['stays inside at the left and the top', handleBoxMove, [-90, -90], undefined, [0, 0, 100, 80]],
  ['and at the right and the bottom', handleBoxMove, [500, 500], undefined, [200, 120, 100, 80]],
  ['grows with its bottom right corner', handleDragBR, [10, 20], undefined, [50, 40, 110, 100]],
  ['ends at the bottom edge', handleDragBR, [10, 500], undefined, [50, 40, 110, 160]],
  ['stays as it was beyond the right edge', handleDragBR, [201, 0], undefined, [50, 40, 100, 80]],
  ['ends at the top edge', handleDragTR, [10, -90], undefined, [50, 0, 110, 120]],
  ['stays as it was beyond the left edge', handleDragBL, [-51, 10], undefined, [50, 40, 100, 80]],
  ['and beyond the top, on the left', handleDragTL, [10, -41], undefined, [50, 40, 100, 80]],
  ['leaves its far corner alone however fast it shrinks', handleDragTL, [400, 400], undefined, [118, 88, 32, 32]],
  ['and from the top right', handleDragTR, [-400, 400], undefined, [50, 88, 32, 32]],
  ['keeps its ratio', handleDragTL, [20, -400], 2, [70, 80, 80, 40]],
  ['and down to its least width', handleDragBL, [400, 0], 2, [118, 40, 32, 16]],
  ['from the right, too', handleDragBR, [-400, 0], 2, [50, 40, 32, 16]],
  ['and at the bottom edge, where it stays as it was', handleDragBR, [100, 0], 1, [50, 40, 100, 80]],
] as const)('a box %s', (_what, onMove, [dx, dy], aspectRatio, [x, y, width, height]) => {
  // Start and last position are the same, so a refused drag gives this box back: the bottom right
  // corner moved by 201 asks for a width of 301 where 250 remain.
  const boxPosition = { x: 50, y: 40 }
  const box = onMove({
    gestureState: { dx, dy },
    boxPositionStart: boxPosition,
    boxWidthStart: 100,
    boxHeightStart: 80,
    boxPosition,
    boxWidth: 100,
    boxHeight: 80,
    layout: { width: 300, height: 200 },
    minWidth: 32,
    minHeight: 32,
    aspectRatio,
  })
  // With ratio 2, a top left drag of 20, -400 gives width 80 and height 40. The vertical way is
  // ignored, and the far corner stays at 150, 120.
  expect(box).toEqual({ position: { x, y }, width, height })
})
