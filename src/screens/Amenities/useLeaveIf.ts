import { useErrorBanner } from '../../utils/banners'
import { useOnceInFront } from './useOnceInFront'

/** Whether there is nothing to show. What has been read before stays when a later read fails. */
export const isUnreadable = ({ isError, data }: { isError: boolean; data: unknown }) => isError && data === undefined

/** Leaves a screen that can't show what it is about, and says why. */
export function useLeaveIf(isOver: boolean, leave: () => void, text?: string) {
  const { showError } = useErrorBanner('amenities')
  useOnceInFront(isOver, () => {
    showError(text)
    leave()
  })
}
