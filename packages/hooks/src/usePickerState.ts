import { useModalState } from './useModalState'

/** For what a field opens to choose its value in: it closes when the field gets disabled. */
export function usePickerState(disabled = false) {
  const picker = useModalState()
  if (disabled && picker.visible) picker.onClose()
  return picker
}
