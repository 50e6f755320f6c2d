import { createContext, useContext, useEffect, useRef } from 'react'

/** Given by pages that a finger turns, where they don't give way by themselves: holds them, and returns what lets them go. */
export const HoldPages = createContext<(() => () => void) | undefined>(undefined)

/** Returns what holds the pages around the caller, or lets them go. */
export function useHeldPages() {
  const hold = useContext(HoldPages)
  const letGo = useRef<() => void>(undefined)
  useEffect(() => () => letGo.current?.(), [])
  return (isHeld: boolean) => {
    letGo.current?.()
    letGo.current = isHeld ? hold?.() : undefined
  }
}
