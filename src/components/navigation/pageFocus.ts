/**
 * A browser tells screen readers nothing of a page that opens without a load. With the focus on the page they say its
 * title, and Tab leads on to its first control. A field that has taken the focus keeps it.
 */
export function focusPage() {
  untitled?.disconnect()
  const { activeElement } = document
  const page = getPage()
  const isFree = activeElement === document.body || activeElement === page || activeElement?.closest(OUT_OF_REACH)
  if (isInDialog(activeElement) && !isFree) return awaitFocus()
  if (!page || !isFree) return
  const name = getTitle()
  if (!name) return awaitTitle(page)

  page.blur() // What had the focus under another title is told again.
  const marks = { 'aria-label': name, tabindex: '-1' }
  Object.entries(marks).forEach(([name, value]) => page.setAttribute(name, value))
  page.focus({ preventScroll: true })
  if (document.activeElement !== page) awaitFocus()
  const unmark = ({ relatedTarget }: FocusEvent) => {
    // Otherwise a click beside the controls would focus the page, too.
    Object.keys(marks).forEach((name) => page.removeAttribute(name))
    // One that opens by itself has nothing else to lead back to.
    if (isInDialog(relatedTarget)) setTimeout(focusPage)
  }
  page.addEventListener('blur', unmark, { once: true })
}

const isInDialog = (target: EventTarget | null) =>
  target instanceof Element && target.closest('[aria-modal="true"]') !== null

/** A dialog keeps the focus until it has gone. */
const awaitFocus = () => document.activeElement?.addEventListener('blur', () => setTimeout(focusPage), { once: true })

function getTitle() {
  const headings = [...document.querySelectorAll('main h1')].filter((heading) => !heading.closest(OUT_OF_REACH))
  const title = headings.at(-1)
  return title?.textContent || title?.querySelector('[aria-label]')?.getAttribute('aria-label')
}

let untitled: MutationObserver | undefined

/**
 * A screen without a header has its title only once its code is loaded, others read it along with their record. The
 * heading itself may be drawn anew meanwhile.
 */
function awaitTitle(page: Element) {
  untitled = new MutationObserver(() => {
    if (getTitle()) focusPage()
  })
  untitled.observe(page, { childList: true, characterData: true, subtree: true })
}

/** Leaves the focus to whatever is to get it on the page that comes next. */
export const blurPage = () => getPage()?.blur()

const getPage = () => document.querySelector('main')

const OUT_OF_REACH = '[aria-hidden="true"], [inert]'
