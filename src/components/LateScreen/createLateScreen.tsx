import { useEffect, useState, type ComponentType } from 'react'
import { addEventListener } from '../../utils/connectivity'
import { RetryScreen } from '../MessageScreen'

/** Stands in for a screen whose code a browser could not load, and shows it as soon as that succeeds. */
export function createLateScreen(load: () => Promise<ComponentType>) {
  return function LateScreen(props: object) {
    const [Screen, setScreen] = useState<ComponentType>()
    const tryAgain = () => {
      load().then(
        (loaded) => setScreen(() => loaded),
        () => undefined, // The resident sees that it is still missing.
      )
    }
    useEffect(() => {
      tryAgain()
      return addEventListener((isConnected) => {
        if (isConnected) tryAgain()
      })
    }, [])
    return Screen ? <Screen {...props} /> : <RetryScreen onRetry={tryAgain} />
  }
}
