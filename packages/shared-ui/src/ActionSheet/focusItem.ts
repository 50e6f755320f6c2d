/** In the browser: the keys that move through the items of a menu, round its ends. */
export function focusItem(menu: HTMLElement, key: string) {
  const items = [...menu.querySelectorAll<HTMLElement>('[role="menuitem"]')]
  const current = items.findIndex((item) => item === document.activeElement)
  const targets: Record<string, number> = {
    ArrowDown: current + 1 < items.length ? current + 1 : 0,
    ArrowUp: current > 0 ? current - 1 : items.length - 1,
    Home: 0,
    End: items.length - 1,
  }
  items[targets[key] ?? -1]?.focus()
}
