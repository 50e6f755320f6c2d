import { useAtomValue } from 'jotai'
import { useEffect, useEffectEvent } from 'react'
import { useMessageBanner } from '../utils/banners'
import { isSignInUnkeptAtom } from './store/atoms/authentication'
import { localeStrings } from './strings'

/** Tells a resident whose phone has no room for the sign-in that it ends with the app. */
export function useUnkeptSignIn() {
  const isUnkept = useAtomValue(isSignInUnkeptAtom)
  const showMessage = useMessageBanner()
  const tell = useEffectEvent(() =>
    showMessage({ color: 'warning', text: localeStrings.sign_in_unkept, dismissBelow: true }),
  )
  useEffect(() => (isUnkept ? tell() : undefined), [isUnkept])
}
