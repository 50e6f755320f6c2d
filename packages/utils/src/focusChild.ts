/** In the browser: hands the keyboard to a view's child at this place. Without such a child it stays where it is. */
export function focusChild(parent: unknown, index: number, options?: FocusOptions) {
  const child = parent instanceof HTMLElement ? parent.children[index] : undefined
  if (child instanceof HTMLElement) child.focus(options)
}
