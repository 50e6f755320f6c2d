import { useEffect, useState, type ComponentType } from 'react'
import { addEventListener } from '../../utils/connectivity'
import { RetryScreen } from '../MessageScreen'
import { quietly } from './quietly'

/** Stands in for a screen whose code a browser could not load, and shows it as soon as that succeeds. */
export function createLateScreen(load: () => Promise<ComponentType>) {
  return function LateScreen(props: object) {
    const [Screen, setScreen] = useState<ComponentType>()
    const [failures, setFailures] = useState(0)
    const tryAgain = () => {
      load().then(
        (loaded) => setScreen(() => loaded),
        () => setFailures((count) => count + 1),
      )
    }
    useEffect(tryAgain, [])
    useEffect(() => {
      if (!failures) return
      // The resident may be elsewhere by now.
      const tryQuietly = () => void quietly(tryAgain)
      const timer = setTimeout(tryQuietly, 2000)
      const stopListening = addEventListener(tryQuietly)
      return () => {
        clearTimeout(timer)
        stopListening()
      }
    }, [failures])
    return Screen ? <Screen {...props} /> : <RetryScreen onRetry={tryAgain} />
  }
}
