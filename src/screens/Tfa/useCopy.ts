import { useClipboard } from '../../hooks/useClipboard'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

/** Copies a text; the button's label confirms it for a moment. */
export function useCopy() {
  const { setString, addedToClipboard } = useClipboard()
  return { copy: setString, label: addedToClipboard ? localeStrings.copied : common.localeStrings.copy }
}
