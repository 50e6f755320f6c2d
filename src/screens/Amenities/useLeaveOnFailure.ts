import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useErrorBanner } from '../../utils/banners'

/** Leaves a screen that can't show what it is about. What has been read before stays when a later read fails. */
export function useLeaveOnFailure(
  reads: readonly { isError: boolean; data: unknown }[],
  leave: () => void,
  text?: string,
) {
  const { showError } = useErrorBanner('amenities')
  const isFocused = useIsFocused()
  const mustLeave = isFocused && reads.some(({ isError, data }) => isError && data === undefined)
  const tellAndLeave = useEffectEvent(() => {
    showError(text)
    leave()
  })
  useEffect(() => {
    if (mustLeave) tellAndLeave()
  }, [mustLeave])
}
