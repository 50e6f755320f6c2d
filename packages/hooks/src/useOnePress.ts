import { useOneAtATime } from './useOneAtATime'

/**
 * For everything that can be pressed: while the promise that `onPress` returns is on its way, further presses do
 * nothing. A button that is only disabled meanwhile takes another press until it has been drawn again. Without `onPress`
 * there is nothing to press.
 */
export function useOnePress<Args extends unknown[]>(onPress?: ((...args: Args) => unknown) | null) {
  const press = useOneAtATime(true, (...args: Args) => onPress?.(...args))
  return onPress ? (...args: Args) => void press(...args) : undefined
}
