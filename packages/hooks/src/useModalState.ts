import { useState } from 'react'

export type ModalState = {
  visible: boolean
  onOpen: () => void
  onClose: () => void
  onToggle: () => void
}

export function useModalState(initiallyVisible = false): ModalState {
  const [visible, setVisible] = useState(initiallyVisible)
  return {
    visible,
    onOpen: () => setVisible(true),
    onClose: () => setVisible(false),
    onToggle: () => setVisible((shown) => !shown),
  }
}
