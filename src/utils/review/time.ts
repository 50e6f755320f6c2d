import { createContext, useContext } from 'react'

let offset = 0

/** The phone's clock in milliseconds, moved by what a developer has set to try out the rules of the review prompt. */
export const getTime = () => Date.now() + offset
export const offsetTime = (milliseconds: number) => {
  offset += milliseconds
}
export const resetTime = () => {
  offset = 0
}
export const getTimeOffset = () => offset

/** Lets a view above supply another clock. */
export const CurrentTimeContext = createContext(getTime)
export const useCurrentTime = () => useContext(CurrentTimeContext)
