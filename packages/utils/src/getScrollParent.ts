/** The element itself or the nearest one around it whose content is higher than what it shows. */
export function getScrollParent(element: Element | null | undefined): Element | undefined {
  if (!element) return undefined
  return element.scrollHeight > element.clientHeight ? element : getScrollParent(element.parentElement)
}
