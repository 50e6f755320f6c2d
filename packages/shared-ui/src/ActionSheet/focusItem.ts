/** In the browser: the keys that move through the items of a menu, round its ends. */
export function focusItem(menu: HTMLElement, event: KeyboardEvent) {
  const items = [...menu.querySelectorAll<HTMLElement>('[role="menuitem"]')]
  const current = items.findIndex((item) => item === document.activeElement)
  const targets: Record<string, number> = {
    ArrowDown: current + 1 < items.length ? current + 1 : 0,
    ArrowUp: current > 0 ? current - 1 : items.length - 1,
    Home: 0,
    End: items.length - 1,
  }
  const item = items[targets[event.key] ?? -1]
  if (!item) return
  event.preventDefault() // The page would scroll on, too.
  item.focus()
}
