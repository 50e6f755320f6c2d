import { useRef } from 'react'
import { useErrorBanner } from '../../utils/banners'

/** What is said of a failed try goes with the next one. */
export function useStepError() {
  const show = useErrorBanner()
  const withdraw = useRef<() => void>(undefined)
  return {
    showError: (text: string) => {
      withdraw.current = show(text)
    },
    withdrawError: () => withdraw.current?.(),
  }
}
