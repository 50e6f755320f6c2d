import { useModalState } from '@habitra/hooks'
import { ConfirmDialog } from '@habitra/native-ui'
import { mergeRefs } from '@habitra/utils'
import {
  StackActions,
  TabActions,
  useIsFocused,
  useNavigation,
  usePreventRemove,
  useRoute,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useState, type Ref } from 'react'
import { common } from '../../utils/strings'
import { askBeforeLeaving, KeptUnitContext } from '../../utils/units'

export interface PreventBackHandle {
  /** Leaves without a question, as after a save: goes back, or does `go`. */
  leave: (go?: () => void) => void
  /** The same, with the whole stack that the screen is in. */
  leaveStack: () => void
}

interface PreventBackDialogProps {
  ref?: Ref<PreventBackHandle>
  hasUnsavedChanges: boolean
  /** The screen closes when the app goes on to another unit, unless it keeps its own. */
  isOfUnit?: boolean
  title?: string
  message?: string
  cancelText?: string
  confirmText?: string
  onConfirm?: () => void
}

/**
 * Stands in a screen and asks before the resident leaves it with unsaved changes. Below others it asks when one of them
 * leads to a place for which it would close, but for the steps of its own editor.
 */
export function PreventBackDialog({
  ref,
  hasUnsavedChanges: hasChanges,
  isOfUnit = false,
  title = common.localeStrings.prevent_back_title,
  message = common.localeStrings.unsaved_changes_text,
  cancelText = common.localeStrings.no,
  confirmText = common.localeStrings.yes,
  onConfirm,
}: PreventBackDialogProps) {
  const navigation = useNavigation()
  const { goBack } = navigation
  const { key } = useRoute()
  const isFocused = useIsFocused()
  const dialog = useModalState()
  const [way, setWay] = useState<{ go: () => void }>()
  const [wish, setWish] = useState<Wish>()
  // An iPhone keeps what closes beneath another screen until that one closes.
  const [hasClosed, setClosed] = useState(false)
  const hasUnsavedChanges = hasChanges && !hasClosed

  const ask = (wish: Wish) => {
    setWish(wish)
    dialog.onOpen()
  }
  usePreventRemove(hasUnsavedChanges && isFocused && !way, ({ data: { action } }) => ask({ action }))

  const guardBelow = useEffectEvent((event: RemoveEvent) => {
    const { action } = event.data
    if (!hasUnsavedChanges || isFocused || action.type !== 'NAVIGATE' || isOwnStep(navigation, key, action)) return
    event.preventDefault()
    bringToFront(navigation)
    ask({ action })
  })
  useEffect(() => navigation.addListener('beforeRemove', (event) => guardBelow(event)), [navigation])

  const askFromOutside = useEffectEvent((answer: (mayLeave: boolean) => void) => {
    bringToFront(navigation)
    ask({ answer })
  })
  const keptUnit = useContext(KeptUnitContext)
  const goesWithUnit = isOfUnit && !keptUnit
  useEffect(() => {
    if (!hasUnsavedChanges) return
    return askBeforeLeaving(() => new Promise((resolve) => askFromOutside(resolve)), { isOfUnit: goesWithUnit })
  }, [hasUnsavedChanges, goesWithUnit])

  // A screen that has stayed below the one it led to is guarded again.
  if (way && !isFocused) setWay(undefined)

  const leave = (go = goBack, place: Place = navigation) => {
    if (isFocused) return setWay({ go })
    // Another screen has opened above meanwhile, as by a notification: that one stays.
    setClosed(true)
    closeScreen(place)
  }
  const leaveStack = () => {
    const stack = navigation.getParent() ?? navigation
    leave(() => closeScreen(stack), stack)
  }
  // `useImperativeHandle` takes it back where a phone stops drawing the screen: what is sent there has to close it, too.
  useEffect(() => mergeRefs([ref])({ leave, leaveStack }))

  // The way is free only once the guard above has been drawn without blocking.
  const go = useEffectEvent(() => {
    dialog.onClose()
    way?.go()
    // A save may have come before the answer: nothing is left to lose.
    wish?.answer?.(true)
  })
  useEffect(() => {
    if (way) go()
  }, [way])

  const confirm = () => {
    onConfirm?.()
    if (wish?.answer) return leave(() => wish.answer?.(true))
    const action = wish?.action
    // A link leads to a place of its own. As this editor's own step it has no other page ask again.
    if (action?.type === 'NAVIGATE') leave(() => navigation.dispatch({ ...action, source: key }))
    // A sheet that was pulled down closes with all its pages.
    else if (action?.type === 'POP') leave(() => navigation.dispatch(action))
    else leave()
  }
  const stay = () => {
    dialog.onClose()
    wish?.answer?.(false)
  }
  return (
    <ConfirmDialog
      visible={dialog.visible}
      title={title}
      description={message}
      confirmText={confirmText}
      cancelText={cancelText}
      onConfirm={confirm}
      onClose={stay}
    />
  )
}

/** Where the resident was going: to another place, or on to another unit or an invitation, which waits for the answer. */
interface Wish {
  action?: NavigationAction
  answer?: (mayLeave: boolean) => void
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

/**
 * Closes what has opened above the screen, in every stack that it is in: phones don't draw what is covered. What has
 * unsaved changes itself asks first, and stays above until it has its answer.
 */
function bringToFront(navigation: Place, child?: NavigationState) {
  const parent = navigation.getParent()
  const stack = navigation.getState()
  if (parent) bringToFront(parent, stack)
  if (stack?.type === 'tab') {
    const tab = stack.routes.find(({ state }) => state?.key === child?.key)
    if (tab && !navigation.isFocused()) navigation.dispatch({ ...TabActions.jumpTo(tab.name), target: stack.key })
    return
  }
  stack?.routes.forEach(() => {
    const isCovered = !navigation.isFocused() && (!parent || parent.isFocused())
    // Without a source the stack's last screen goes, not the caller.
    if (isCovered) navigation.dispatch({ ...StackActions.pop(), target: stack.key, source: undefined })
  })
}
