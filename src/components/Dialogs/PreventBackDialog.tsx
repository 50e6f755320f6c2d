import { useModalState } from '@habitra/hooks'
import { ConfirmDialog } from '@habitra/native-ui'
import {
  StackActions,
  useIsFocused,
  useNavigation,
  usePreventRemove,
  useRoute,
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

/**
 * Stands in a screen and asks before the resident leaves it with unsaved changes. Below others it asks when one of them
 * leads to a place for which it would close, but for the steps of its own editor.
 */
export function PreventBackDialog({
  ref,
  hasUnsavedChanges,
  title = common.localeStrings.prevent_back_title,
  message = common.localeStrings.unsaved_changes_text,
  cancelText = common.localeStrings.no,
  confirmText = common.localeStrings.yes,
  onOpen,
  onConfirm,
}: PreventBackDialogProps) {
  const navigation = useNavigation()
  const { goBack } = navigation
  const { key } = useRoute()
  const isFocused = useIsFocused()
  const dialog = useModalState()
  const [way, setWay] = useState<{ go: () => void }>()
  const [wish, setWish] = useState<NavigationAction>()

  const ask = (action: NavigationAction) => {
    setWish(action)
    onOpen?.()
    dialog.onOpen()
  }
  usePreventRemove(hasUnsavedChanges && isFocused && !way, ({ data: { action } }) => ask(action))

  const guardBelow = useEffectEvent((event: RemoveEvent) => {
    const { action } = event.data
    if (!hasUnsavedChanges || isFocused || action.type !== 'NAVIGATE' || isOwnStep(navigation, key, action)) return
    event.preventDefault()
    bringToFront(navigation)
    ask(action)
  })
  useEffect(() => navigation.addListener('beforeRemove', (event) => guardBelow(event)), [navigation])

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
    // A link leads to a place of its own, everything else back. As this editor's own step it has no other page ask again.
    leave(wish?.type === 'NAVIGATE' ? () => navigation.dispatch({ ...wish, source: key }) : undefined)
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

interface RemoveEvent {
  data: { action: NavigationAction }
  preventDefault: () => void
}

interface Place {
  dispatch: (action: NavigationAction) => void
  getState: () => NavigationState | undefined
  getParent: () => Place | undefined
  isFocused: () => boolean
}

/** Also below others that have opened above it. A stack that holds nothing else goes with its last screen. */
export function closeScreen(navigation: Place) {
  const stack = navigation.getState()
  const parent = navigation.getParent()
  if (parent && stack?.routes.length === 1) closeScreen(parent)
  else navigation.dispatch({ ...StackActions.pop(), target: stack?.key })
}

/** Whether a screen of the same editor leads on. What opens from everywhere is no editor's step. */
const isOwnStep = (navigation: Place, key: string, { source }: NavigationAction) =>
  source === key || (navigation.getParent() && navigation.getState()?.routes.some((route) => route.key === source))

/** Closes what has opened above the screen, in every stack that it is in: phones don't draw what is covered. */
function bringToFront(navigation: Place) {
  const parent = navigation.getParent()
  if (parent) bringToFront(parent)
  const stack = navigation.getState()
  stack?.routes.forEach(() => {
    // Without a source the stack's last screen goes, not the caller.
    if (!navigation.isFocused()) navigation.dispatch({ ...StackActions.pop(), target: stack.key, source: undefined })
  })
}
