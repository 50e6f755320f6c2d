import { useClipboard as useCopying } from '@habitra/hooks'
import { useBriefBanner, useErrorBanner } from '../utils/banners'
import { common } from '../utils/strings'

/** How long a banner confirms a copy, in milliseconds. */
export const CLEAR_BANNER_TIMEOUT = 2000

/** Puts a text on the clipboard and tells the resident whether it is there. */
export function useClipboard() {
  const { addedToClipboard, onCopy } = useCopying()
  const showBanner = useBriefBanner()
  const { showError } = useErrorBanner('clipboard')
  const setString = async (text: string) => {
    try {
      await onCopy(text)
    } catch {
      showError()
      return
    }
    showBanner({ color: 'success', text: common.localeStrings.copied_to_clipboard, duration: CLEAR_BANNER_TIMEOUT })
  }
  return { setString, addedToClipboard }
}
