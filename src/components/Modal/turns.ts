import { getPhoneSystem, SCREEN_CHANGE } from '@habitra/utils'
import { createContext, useContext, useEffect, useState } from 'react'
import { createTurns } from './createTurns'

/** Milliseconds that a modal takes to open or close. Wait as long before opening a screen after one. */
export const defaultModalAnimationTiming = 300

/** Whether a modal stands in another one, above which it opens. */
export const InModalContext = createContext(false)

const turns = createTurns()
export const noteShown = () => turns.shown()
export const noteScreenClosing = () => void (mustTakeTurns() && turns.closing(SCREEN_CHANGE))

const mustTakeTurns = () => getPhoneSystem() === 'ios'

/** Whether a wanted modal may show. On an iPhone it waits for its turn. */
export function useTurn(isWanted: boolean) {
  const mustWait = mustTakeTurns()
  const isInside = useContext(InModalContext)
  const [hasTurn, setTurn] = useState(false)
  if (hasTurn && !isWanted) setTurn(false)
  useEffect(() => {
    if (!isWanted || !mustWait) return
    const modal = { isInside, show: () => setTurn(true) }
    turns.ask(modal)
    return () => turns.closed(modal, defaultModalAnimationTiming + 50)
  }, [isWanted, mustWait, isInside])
  return isWanted && (hasTurn || !mustWait)
}
