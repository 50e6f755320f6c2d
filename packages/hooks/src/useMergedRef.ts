import { mergeRefs } from '@habitra/utils'
import { useMemo, type Ref } from 'react'

/** Hands a view to two, once: a ref that is made anew at each drawing takes it away and gives it back every time. */
export const useMergedRef = <T>(first: Ref<T> | undefined, second: Ref<T> | undefined) =>
  useMemo(() => mergeRefs([first, second]), [first, second])
