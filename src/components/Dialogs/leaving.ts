/** Somebody wants the screen closed: `go` does that after a yes. Who waits for an `answer` goes on without the screen. */
export interface Wish {
  go: () => void
  answer?: (mayLeave: boolean) => void
}

export type Leaving =
  | { step: 'quiet' }
  | { step: 'asking'; wish: Wish }
  /** Nothing holds the screen any more. The wish is carried out once that has been drawn. */
  | { step: 'leaving'; wish: Wish }
  /** Closed beneath another screen: an iPhone keeps the closed screen until that other screen closes, too. */
  | { step: 'closed' }

export type LeavingEvent =
  | { type: 'held'; wish: Wish }
  | { type: 'yes' }
  | { type: 'no' }
  /** The form has been saved, or is of no use any more. */
  | { type: 'done'; go: () => void }
  | { type: 'covered' }
  | { type: 'closed' }

export const quiet: Leaving = { step: 'quiet' }

/** How a screen with unsaved changes is left. */
export function followLeaving(state: Leaving, event: LeavingEvent): Leaving {
  if (state.step === 'closed') return state
  const asked = state.step === 'asking' ? state.wish : undefined
  switch (event.type) {
    case 'held':
      return { step: 'asking', wish: event.wish }
    case 'yes':
      return asked ? { step: 'leaving', wish: asked } : state
    case 'no':
      return asked ? quiet : state
    case 'done':
      // Who still waits for an answer may go on, too: nothing is left to lose.
      return { step: 'leaving', wish: { go: event.go, answer: asked?.answer } }
    case 'covered':
      // The way led to a screen above this one, which is guarded again when the resident comes back.
      return state.step === 'leaving' ? quiet : state
    case 'closed':
      return { step: 'closed' }
  }
}
