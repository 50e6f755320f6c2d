/** For a row of buttons that scrolls sideways: it would cut off the keyboard's ring above and below them. */
export const ringRoom = { outside: { marginVertical: -4 }, inside: { paddingVertical: 4 } }

/**
 * Lets a finger miss a button by so many points above and below it, and at its sides, in the room that lies around it
 * anyway. The browser knows no `hitSlop`. The keyboard's ring stays close to what can be seen.
 */
export function touchReach(vertical: number, horizontal = vertical) {
  const outlineOffset = Math.min(2, 4 - Math.min(vertical, horizontal))
  return {
    paddingVertical: vertical,
    marginVertical: -vertical,
    paddingHorizontal: horizontal,
    marginHorizontal: -horizontal,
    outlineOffset,
    borderRadius: 6 - outlineOffset,
  }
}
