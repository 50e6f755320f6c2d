import { Clipboard, ClipboardFilled, type IconComponent } from '@habitra/icons'
import { setStringAsync } from 'expo-clipboard'
import { useState } from 'react'

/** What a copy button shows: for a moment after a copy that it was made. */
export function useClipboard(onCopied?: (text: string) => void) {
  const [addedToClipboard, setAddedToClipboard] = useState(false)

  /** Resolves to what cancels the timer that ends "Copied". */
  const onCopy = async (text: string) => {
    // Where it may not write, the browser answers false instead of failing.
    if (!(await setStringAsync(text))) throw new Error('The text was not copied')
    setAddedToClipboard(true)
    onCopied?.(text)
    const timer = setTimeout(() => setAddedToClipboard(false), 1500)
    return () => clearTimeout(timer)
  }

  const ClipboardIcon: IconComponent = addedToClipboard ? ClipboardFilled : Clipboard
  const clipboardStatus = addedToClipboard ? 'Copied' : 'Copy'
  return { onCopy, addedToClipboard, ClipboardIcon, clipboardStatus } as const
}
