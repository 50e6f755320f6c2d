import { useModalState } from '@habitra/hooks'
import { ConfirmDialog } from '@habitra/native-ui'
import {
  StackActions,
  useIsFocused,
  useNavigation,
  usePreventRemove,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native'
import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react'
import { common } from '../../utils/strings'

export interface PreventBackHandle {
  /** Leaves without a question, as after a save: goes back, or does `go`. */
  leave: (go?: () => void) => void
  /** The same, with the whole stack that the screen is in. */
  leaveStack: () => void
}

interface PreventBackDialogProps {
  ref?: Ref<PreventBackHandle>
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
  ref,
  hasUnsavedChanges,
  title = common.localeStrings.prevent_back_title,
  message = common.localeStrings.prevent_back_text,
  cancelText = common.localeStrings.no,
  confirmText = common.localeStrings.yes,
  onOpen,
  onConfirm,
}: PreventBackDialogProps) {
  const navigation = useNavigation()
  const { goBack } = navigation
  const isFocused = useIsFocused()
  const dialog = useModalState()
  const [way, setWay] = useState<{ go: () => void }>()
  const [wish, setWish] = useState<NavigationAction>()

  usePreventRemove(hasUnsavedChanges && isFocused && !way, ({ data: { action } }) => {
    setWish(action)
    onOpen?.()
    dialog.onOpen()
  })

  // A screen that has stayed below the one it led to is guarded again.
  if (way && !isFocused) setWay(undefined)

  const leave: PreventBackHandle['leave'] = (go = goBack) => {
    if (isFocused) setWay({ go })
    // Another screen has opened above meanwhile, as by a notification: that one stays.
    else closeScreen(navigation)
  }
  const closeStack = () => closeScreen(navigation.getParent() ?? navigation)
  const leaveStack = () => (isFocused ? setWay({ go: closeStack }) : closeStack())
  useImperativeHandle(ref, () => ({ leave, leaveStack }))

  // The way is free only once the guard above has been drawn without blocking.
  const go = useEffectEvent(() => {
    dialog.onClose()
    way?.go()
  })
  useEffect(() => {
    if (way) go()
  }, [way])

  const confirm = () => {
    onConfirm?.()
    // A link leads to a place of its own, everything else back.
    leave(wish?.type === 'NAVIGATE' ? () => navigation.dispatch(wish) : undefined)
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

interface Place {
  dispatch: (action: NavigationAction) => void
  getState: () => NavigationState | undefined
  getParent: () => Place | undefined
}

/** Also below others that have opened above it. A stack that holds nothing else goes with its last screen. */
export function closeScreen(navigation: Place) {
  const stack = navigation.getState()
  const parent = navigation.getParent()
  if (parent && stack?.routes.length === 1) closeScreen(parent)
  else navigation.dispatch({ ...StackActions.pop(), target: stack?.key })
}
