import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useLatest } from './useLatest'

type Timer = ReturnType<typeof setTimeout>

/** The value once it has stayed unchanged for the delay. */
export function useDebounce<T>(value: T, delay: number): T {
  const [debounced, setDebounced] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(() => value), delay)
    return () => clearTimeout(timer)
  }, [value, delay])
  return debounced
}

/** Runs the callback once for a burst of calls, with the arguments of the last; not at all once the view has gone. */
export function useDebouncedCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  delay: number,
): (...args: Args) => void {
  const timer = useRef<Timer>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  return (...args) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => callback(...args), delay)
  }
}

/** Calls back every `delay` milliseconds, for the first time after one delay; without a delay not at all. */
export function useInterval(callback: () => void, delay: number | null | undefined) {
  const tick = useEffectEvent(callback)
  useEffect(() => {
    if (delay == null) return
    const timer = setInterval(() => tick(), delay)
    return () => clearInterval(timer)
  }, [delay])
}

/** For a button that goes on changing a value, faster and faster, as long as it is held. */
export function usePressTimerAction({
  startingDelay = 500,
  startingTimer = 250,
  minTimer = 100,
  changeAmount = 0.1,
  onChange,
}: {
  startingDelay?: number
  startingTimer?: number
  minTimer?: number
  /** The part by which each interval is shorter than the one before. */
  changeAmount?: number
  onChange: () => void
}) {
  const timer = useRef<Timer>(undefined)
  const latestChange = useLatest(onChange)

  const onPressOut = () => clearTimeout(timer.current)
  useEffect(() => () => clearTimeout(timer.current), [])

  const repeatAfter = (interval: number) => {
    timer.current = setTimeout(() => {
      latestChange.current()
      repeatAfter(Math.max(interval * (1 - changeAmount), minTimer))
    }, interval)
  }
  const onPressIn = () => {
    onPressOut()
    latestChange.current()
    timer.current = setTimeout(() => repeatAfter(startingTimer), startingDelay)
    return onPressOut
  }
  return { onPressIn, onPressOut }
}
