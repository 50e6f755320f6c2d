import { useModalState } from '@habitra/hooks'
import { ConfirmDialog } from '@habitra/native-ui'
import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { common } from '../../utils/strings'

interface PreventBackDialogProps {
  hasUnsavedChanges: boolean
  title?: string
  message?: string
  cancelText?: string
  confirmText?: string
  onOpen?: () => void
  onConfirm?: () => void
}

/** Stands in a screen and asks before the resident leaves it with unsaved changes. */
export function PreventBackDialog({
  hasUnsavedChanges,
  title = common.localeStrings.prevent_back_title,
  message = common.localeStrings.prevent_back_text,
  cancelText = common.localeStrings.no,
  confirmText = common.localeStrings.yes,
  onOpen,
  onConfirm,
}: PreventBackDialogProps) {
  const { goBack } = useNavigation()
  const isFocused = useIsFocused()
  const dialog = useModalState()
  const [isConfirmed, setConfirmed] = useState(false)

  usePreventRemove(hasUnsavedChanges && isFocused && !isConfirmed, () => {
    onOpen?.()
    dialog.onOpen()
  })

  // `goBack` only works once the guard above has been drawn without blocking.
  const leave = useEffectEvent(() => {
    dialog.onClose()
    goBack()
  })
  useEffect(() => {
    if (isConfirmed) leave()
  }, [isConfirmed])

  const confirm = () => {
    onConfirm?.()
    setConfirmed(true)
  }
  return (
    <ConfirmDialog
      visible={dialog.visible}
      title={title}
      description={message}
      confirmText={confirmText}
      cancelText={cancelText}
      onConfirm={confirm}
      onClose={dialog.onClose}
    />
  )
}
