export interface WaitingModal {
  /** Stands in a modal that is open, and opens above that one. */
  isInside: boolean
  show: () => void
}

/** Milliseconds after which a modal that hasn't shown was refused, as beside something of the phone's own. */
const REFUSED_AFTER = 1000

/**
 * Has modals open one after another: an iPhone refuses a modal while another modal is open, or while a modal or a screen is
 * closing, and never makes up for it.
 */
export function createTurns() {
  const waiting = new Set<WaitingModal>()
  /** The open modal. Once `until` has come, nobody waits for that modal any longer. */
  let front: { modal: WaitingModal; until: number } | undefined
  let closedAt = 0
  let timer: ReturnType<typeof setTimeout> | undefined

  const goOnAt = (time: number) => {
    clearTimeout(timer)
    if (waiting.size > 0 && time < Infinity) timer = setTimeout(goOn, time - performance.now())
  }
  const goOn = () => {
    const now = performance.now()
    if (now < closedAt) return goOnAt(closedAt)
    if (front && front.until <= now) front = undefined
    for (const modal of waiting) {
      if (front && !modal.isInside) continue
      if (!modal.isInside) front = { modal, until: now + REFUSED_AFTER }
      waiting.delete(modal)
      modal.show()
    }
    goOnAt(front?.until ?? Infinity)
  }
  const closing = (duration: number) => {
    closedAt = Math.max(closedAt, performance.now() + duration)
  }
  return {
    ask: (modal: WaitingModal) => {
      waiting.add(modal)
      goOnAt(closedAt)
    },
    /** The open modal has shown: the next one waits until it closes. */
    shown: () => {
      if (front) front.until = Infinity
    },
    closed: (modal: WaitingModal, duration: number) => {
      waiting.delete(modal)
      if (front?.modal === modal) front = undefined
      closing(duration)
      goOnAt(closedAt)
    },
    /** A screen closes, for so many milliseconds. */
    closing,
  }
}
