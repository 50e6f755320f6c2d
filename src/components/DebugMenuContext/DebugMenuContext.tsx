import { useOneAtATime } from '@habitra/hooks'
import { lazyView } from '@habitra/utils'
import { createContext, Suspense, useContext, useEffect, useRef, useState, type PropsWithChildren } from 'react'
import { useErrorBanner } from '../../utils/banners'
import { asyncStorageKeys, getStoredText, keyValueStore } from '../../utils/storage'
import { prompt, PromptHost } from '../Prompt'
import { addTap, isUnlocked } from './taps'

// Hardly anybody ever sees it.
const Confetti = lazyView(() => import('./Confetti'), 'default')

/** Whether the developers' menu is offered, and what a tap on the app's version has to call. */
export type DebugMenuContextValue = readonly [enabled: boolean, onVersionTap: () => void]

const DebugMenuContext = createContext<DebugMenuContextValue>([false, () => undefined])

export const useDebugMenuContext = () => useContext(DebugMenuContext)

const title = 'Debug Menu'
const yes = 'Yes'
const enable = 'Enable'
const enableForGood = 'Permanently Enable'
const cancel = 'Cancel'

/** Keeps whether the menu is offered, for this run or for good: until then ten quick taps ask for it. */
export function DebugMenuContextProvider({ children }: PropsWithChildren) {
  const [enabled, setEnabled] = useState(false)
  const [confetti, setConfetti] = useState<'unseen' | 'showing' | 'finished'>('unseen')
  const isForGood = useRef(false)
  const taps = useRef<readonly number[]>([])
  const { showError, withdrawError } = useErrorBanner('debug-menu')

  useEffect(() => {
    void getStoredText(asyncStorageKeys.debugMenuEnabled).then((text) => {
      if (text !== 'true') return
      isForGood.current = true
      setEnabled(true)
    })
  }, [])

  const set = ({ on, forGood }: { on: boolean; forGood: boolean }) => {
    taps.current = []
    isForGood.current = forGood
    setEnabled(on)
    withdrawError()
    store(forGood).catch(() => showError())
  }

  const offerToLock = async () => {
    const answer = await prompt(title, 'Do you want to disable the Debug Menu?', [
      { text: yes },
      { text: 'No', style: 'cancel' },
    ])
    if (answer === yes) set({ on: false, forGood: false })
  }

  const offerToUnlock = async () => {
    const answer = await prompt(title, "You're about to enable the Debug Menu.", [
      { text: enable, isPreferred: true },
      { text: enableForGood },
      { text: cancel, style: 'cancel' },
    ])
    const on = answer !== cancel
    set({ on, forGood: answer === enableForGood })
    if (on) setConfetti((state) => (state === 'unseen' ? 'showing' : state))
  }

  // The question takes a moment to appear, in which a further tap is no second one.
  const tap = useOneAtATime(true, async () => {
    if (isForGood.current) return offerToLock()
    if (enabled) return
    taps.current = addTap(taps.current, Date.now())
    if (isUnlocked(taps.current)) await offerToUnlock()
  })

  return (
    <DebugMenuContext value={[enabled, () => void tap()]}>
      {children}
      <PromptHost />
      <Suspense>{confetti === 'showing' && <Confetti onEnd={() => setConfetti('finished')} />}</Suspense>
    </DebugMenuContext>
  )
}

const store = (forGood: boolean) =>
  forGood
    ? keyValueStore.setItem(asyncStorageKeys.debugMenuEnabled, 'true')
    : keyValueStore.removeItem(asyncStorageKeys.debugMenuEnabled)
