/* What the measured page is given before its own scripts run. Runs in the browser: no imports. */

interface Probe {
  /** When the wanted control could first be pressed, in milliseconds from the start of the navigation. */
  ready?: number
  pressed?: number
  answered?: number
}

declare global {
  interface Window {
    probe: Probe
    /** The first element of each function component that drew. */
    drawn: Element[]
    go: typeof go
  }
}

export interface Wanted {
  /** Accessible name of the control, as a regular expression. */
  control: string
  /** The text that a press brings. */
  answer?: string
}

/**
 * Notes when the wanted control can be pressed, when it or a key is, and when the page answers: with a text, or with the
 * typed letter in its field.
 */
export function watch({ control, answer }: Wanted) {
  const probe: Probe = {}
  window.probe = probe
  const name = new RegExp(control)

  const isReady = () =>
    [...document.querySelectorAll('button, [role=button]')].some((element) => {
      if (!name.test((element.getAttribute('aria-label') ?? element.textContent ?? '').trim())) return false
      if (element.getAttribute('aria-disabled') === 'true') return false
      const { x, y, width, height } = element.getBoundingClientRect()
      return element.contains(document.elementFromPoint(x + width / 2, y + height / 2))
    })
  const look = () => {
    if (isReady()) probe.ready = performance.now()
    else requestAnimationFrame(look)
  }
  requestAnimationFrame(look)

  const notePress = () => (probe.pressed = performance.now())
  const noteAnswer = () => requestAnimationFrame(() => (probe.answered = performance.now()))
  const isShown = (place: Node): boolean => {
    if (!answer || !place.textContent?.includes(answer)) return false
    const within = [...place.childNodes].filter((node) => node.textContent?.includes(answer))
    if (within.length) return within.some(isShown)
    const element = place instanceof Element ? place : place.parentElement
    return !!element?.checkVisibility({ visibilityProperty: true })
  }
  // What was drawn ahead shows without another text: only its frame's style changes.
  const awaitText = () => {
    const observer = new MutationObserver((changes) => {
      if (!changes.some(({ target }) => isShown(target))) return
      observer.disconnect()
      noteAnswer()
    })
    const everything = { subtree: true, childList: true, characterData: true, attributeFilter: ['class', 'style'] }
    if (answer) observer.observe(document.body, everything)
  }
  const once = { capture: true, once: true }
  for (const event of ['pointerup', 'keydown']) addEventListener(event, notePress, once)
  addEventListener('pointerup', awaitText, once)
  addEventListener('input', noteAnswer, once)
}

/** Scrolls the uppermost list until it shows the text, and gives the milliseconds that each frame took. */
export async function scrollTo(text: string) {
  const lists = [...document.querySelectorAll('*')].filter(
    (element) => element.scrollHeight > element.clientHeight && getComputedStyle(element).overflowY === 'auto',
  )
  const list = lists.at(-1)
  const frames: number[] = []
  let before = performance.now()
  while (list && !list.textContent.includes(text)) {
    list.scrollTop += 200
    await new Promise(requestAnimationFrame)
    const now = performance.now()
    frames.push(now - before)
    before = now
  }
  return frames
}

/**
 * Opens a screen above the tabs, by `go`, and gives the milliseconds until it is drawn: until nothing in it stands in for
 * code that is still to come. Nothing for a screen that closes by itself, as some do when their record asks for nothing.
 */
export async function openScreen(target: { name: string; params: unknown }) {
  const suspense = 13
  const element = document.querySelector('[role=button]')
  let top = Object.entries(element ?? {}).find(([key]) => key.startsWith('__reactFiber'))?.[1] as Fiber
  while (top.return) top = top.return
  const app = top.stateNode as { current: Fiber }

  const find = (fiber: Fiber | null): Fiber | undefined => {
    if (!fiber) return undefined
    return fiber.memoizedProps?.route?.name === target.name ? fiber : (find(fiber.sibling) ?? find(fiber.child))
  }
  const isDrawn = (fiber: Fiber | null): boolean =>
    !fiber || (!(fiber.tag === suspense && fiber.memoizedState) && isDrawn(fiber.child) && isDrawn(fiber.sibling))

  const start = performance.now()
  window.go(target)
  while (performance.now() - start < 10_000) {
    await new Promise(requestAnimationFrame)
    const screen = find(app.current)
    if (screen?.child && isDrawn(screen.child)) return performance.now() - start
  }
  return undefined
}

interface Fiber {
  tag: number
  flags: number
  child: Fiber | null
  sibling: Fiber | null
  return: Fiber | null
  alternate: Fiber | null
  stateNode: unknown
  memoizedProps: { navigation?: Navigation; route?: { name: string } } | null
  memoizedState: unknown
}

interface Navigation {
  navigate: (name: string, params: unknown) => void
  goBack: () => void
}

/** Opens a screen above the tabs as the app itself does, without a way there that each would need; no name: goes back. */
export function go({ name, params }: { name?: string; params?: unknown }) {
  const element = document.querySelector('[role=button]')
  const fibers = Object.entries(element ?? {}).find(([key]) => key.startsWith('__reactFiber'))
  let outermost: Navigation | undefined
  for (let fiber: Fiber | null = fibers?.[1]; fiber; fiber = fiber.return)
    outermost = fiber.memoizedProps?.navigation ?? outermost
  if (name) outermost?.navigate(name, params)
  else outermost?.goBack()
}

/** Production builds, too, tell a developer tool's hook about each commit: this one notes what drew. */
export function watchDrawing() {
  const performedWork = 1
  const isFunction = (tag: number) => tag === 0 || tag === 11 || tag === 14 || tag === 15

  const firstElement = (fiber: Fiber | null): Element | undefined => {
    if (!fiber) return undefined
    if (fiber.stateNode instanceof Element) return fiber.stateNode
    return firstElement(fiber.child) ?? firstElement(fiber.sibling)
  }
  const visit = (fiber: Fiber) => {
    const before = fiber.alternate
    if (isFunction(fiber.tag) && (!before || fiber.flags & performedWork)) {
      const element = firstElement(fiber.child)
      if (element) window.drawn.push(element)
    }
    // The same child as before: nothing below was looked at.
    if (before && before.child === fiber.child) return
    for (let child = fiber.child; child; child = child.sibling) visit(child)
  }
  Object.assign(window, {
    drawn: [],
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      renderers: new Map(),
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current),
      onCommitFiberUnmount: () => undefined,
      onPostCommitFiberRoot: () => undefined,
    },
  })
}
