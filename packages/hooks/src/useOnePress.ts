import { useId } from 'react'
import { isLeftOverTap, type Press } from './isLeftOverTap'
import { useOneAtATime } from './useOneAtATime'

/**
 * For everything that can be pressed: while the promise that `onPress` returns is on its way, further presses do nothing,
 * nor does the second half of a double tap that began on another button. A button that is only disabled meanwhile takes
 * another press until it has been drawn again. Without `onPress` there is nothing to press.
 */
export function useOnePress<Args extends unknown[]>(onPress?: ((...args: Args) => unknown) | null) {
  const id = useId()
  const press = useOneAtATime(true, (...args: Args) =>
    isLeftOverTap(id, args[0] as Press | undefined) ? undefined : onPress?.(...args),
  )
  return onPress ? (...args: Args) => void press(...args) : undefined
}
