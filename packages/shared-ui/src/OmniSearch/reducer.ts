import type { EffectQueue } from '@habitra/hooks'

export interface OmniSearchState {
  visible: boolean
  /** Of the result that the arrow keys have come to; -1 while the resident is in the input. */
  focusedIndex: number
  searchQuery: string
}

interface KeyDown {
  key: string
  /** As many results as there are, loaded or not. */
  totalRecords: number
}

export type OmniSearchAction =
  | { type: 'open' | 'close' }
  | { type: 'search'; payload: { query: string } }
  | { type: 'inputKeyDown' | 'itemKeyDown'; payload: KeyDown }

export type OmniSearchEffect = 'focusSearchInput'

export const closedState: OmniSearchState = { visible: false, focusedIndex: -1, searchQuery: '' }

export function reducer(
  state: OmniSearchState,
  action: OmniSearchAction,
  effects: Pick<EffectQueue<OmniSearchEffect>, 'start'>,
): OmniSearchState {
  switch (action.type) {
    case 'open':
      return { ...state, visible: true }
    case 'close':
      return closedState
    case 'search':
      return { ...state, focusedIndex: -1, searchQuery: action.payload.query }
    case 'inputKeyDown':
      return move(state, action.payload) ?? state
    case 'itemKeyDown': {
      const moved = move(state, action.payload)
      // The row itself acts on it.
      if (moved || action.payload.key === 'Enter') return moved ?? state
      effects.start('focusSearchInput')
      return { ...state, focusedIndex: -1, searchQuery: simulateKeyDown(state.searchQuery, action.payload.key) }
    }
  }
}

/** Nothing for keys that lead nowhere. */
function move(state: OmniSearchState, { key, totalRecords }: KeyDown): OmniSearchState | undefined {
  const { focusedIndex } = state
  if (key === 'Escape') return closedState
  if (key === 'ArrowUp') return focusedIndex > 0 ? { ...state, focusedIndex: focusedIndex - 1 } : state
  if (key === 'ArrowDown') return focusedIndex + 1 < totalRecords ? { ...state, focusedIndex: focusedIndex + 1 } : state
  return undefined
}

/** A key that writes something has that as its name; the others have names of several letters. */
export const isCharacter = (key: string) => [...key].length === 1

/** What the key would have made of the text. */
function simulateKeyDown(text: string, key: string) {
  if (key === 'Backspace') return [...text].slice(0, -1).join('')
  return isCharacter(key) ? text + key : text
}
