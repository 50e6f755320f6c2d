import type { ActionName, ListItemA11yWrapperProps } from './types'

export const strings = {
  actions: { remove: 'remove', add: 'add', up: 'up', down: 'down' },
  labels: { remove: 'remove item', add: 'add item', up: 'move item up', down: 'move item down' },
} as const

type Place = Pick<ListItemA11yWrapperProps, 'index' | 'minimumIndex' | 'maximumIndex'>

/** Undefined where the action makes no sense. */
export function getNewIndex(action: string, { index, minimumIndex = 0, maximumIndex = 1 }: Place) {
  if (index === undefined) return action === 'add' ? maximumIndex + 1 : undefined
  if (action === 'down') return Math.min(index + 1, maximumIndex)
  if (action === 'up') return Math.max(index - 1, minimumIndex)
  return action === 'remove' ? -1 : undefined
}

export const getDefaultActions = (index: number | undefined): readonly ActionName[] =>
  index === undefined ? ['add'] : ['up', 'down', 'remove']
