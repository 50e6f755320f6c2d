import { useClipboard } from '@habitra/hooks'
import { useErrorBanner, useSuccessBanner } from '../../utils/banners'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

/** Puts a text on the clipboard and says so; the label shows it for a moment, too. */
export function useCopy() {
  const { addedToClipboard, onCopy } = useClipboard()
  const showSuccess = useSuccessBanner()
  const showError = useErrorBanner()
  const copy = async (text: string) => {
    try {
      await onCopy(text)
    } catch {
      showError()
      return
    }
    showSuccess(common.localeStrings.copied_to_clipboard)
  }
  return { copy, label: addedToClipboard ? localeStrings.copied : common.localeStrings.copy }
}
