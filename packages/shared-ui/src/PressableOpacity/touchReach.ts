/**
 * What scrolls or hides its overflow would cut off the keyboard's ring around the outermost controls. It gets so many
 * points of room `inside` and takes them back `outside`: nothing moves. Controls that reach over their area need more.
 */
export const getRingRoom = (room = 4) => ({ outside: { margin: -room }, inside: { padding: room } })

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
