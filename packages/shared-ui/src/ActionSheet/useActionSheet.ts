import { useContext, useState } from 'react'
import { Platform, type GestureResponderEvent } from 'react-native'
import { ActionSheetContext, type ActionSheetAction } from './context'

let lastId = 0
const createId = () => String(++lastId)

/** A trigger that opens and closes its own action sheet: spread `buttonProps` onto a button. */
export function useActionSheet({
  description,
  actions,
}: {
  description: string
  actions: readonly ActionSheetAction[]
}) {
  const [targetId] = useState(createId)
  const sheets = useContext(ActionSheetContext)
  const isOpen = sheets.isOpen[targetId] ?? false
  const ref = sheets.addTargetRef(targetId)

  const onClose = () => sheets.onCancel(targetId)
  const toggle = () => {
    if (isOpen) return onClose()
    sheets.setActions(actions)
    sheets.setDescription(description)
    sheets.onOpen(targetId)
  }

  const onOpen = (event?: GestureResponderEvent) => {
    if (event?.type !== 'keydown') toggle()
  }
  const onKeyDown = (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== ' ' && event.key !== 'Enter') return
    event.preventDefault()
    toggle()
  }

  return {
    buttonProps: {
      ref,
      'aria-expanded': isOpen,
      onPress: onOpen,
      ...(Platform.OS === 'web' && { onKeyDown, 'aria-haspopup': 'menu' as const }),
    },
    ref,
    isOpen,
    onOpen,
    onClose,
  }
}
