import { lazyView } from '@habitra/utils'
import { useAtom } from 'jotai'
import { Suspense, useState } from 'react'
import { TimedOutAtom } from '../../app/store/atoms/authentication'

// Few starts need it, so its code isn't part of the first script.
const TimeoutAlert = lazyView(() => import('./TimeoutAlert'), 'default')

/** Tells a resident why they are on the signed-out screens without having asked for it. */
export function SessionTimeoutDialog() {
  const [timedOut, setTimedOut] = useAtom(TimedOutAtom)
  const [isNeeded, setIsNeeded] = useState(timedOut)
  if (timedOut && !isNeeded) setIsNeeded(true)
  if (!isNeeded) return null
  return (
    <Suspense>
      <TimeoutAlert visible={timedOut} onClose={() => setTimedOut(false)} />
    </Suspense>
  )
}
