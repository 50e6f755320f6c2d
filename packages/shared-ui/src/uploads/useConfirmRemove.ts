import { useEffect, useState } from 'react'

const TIME_TO_CONFIRM = 6500

/** Asks before an entry is removed; the question goes by itself when nobody answers. */
export function useConfirmRemove() {
  const [showConfirm, setShowConfirm] = useState(false)
  useEffect(() => {
    if (!showConfirm) return
    const timer = setTimeout(() => setShowConfirm(false), TIME_TO_CONFIRM)
    return () => clearTimeout(timer)
  }, [showConfirm])
  return {
    showConfirm,
    onConfirmRemove: () => setShowConfirm(true),
    onCancelConfirmRemove: () => setShowConfirm(false),
  }
}
