import Fuse, { type IFuseOptions } from 'fuse.js/basic'
import { useMemo } from 'react'

const defaults = {
  keys: ['label'],
  threshold: 0.4,
  distance: 100,
  findAllMatches: true,
  shouldSort: true,
  ignoreDiacritics: true,
}

/** The compiler leaves alone what it can't tell for a hook: this keeps the index while somebody types. */
export const useOptionIndex = <Option extends object>(options: readonly Option[], config?: IFuseOptions<Option>) =>
  useMemo(() => new Fuse(options, { ...defaults, ...config }), [options, config])
