import { mergeRefs } from '@habitra/utils'
import {
  useIsFocused,
  useNavigation,
  usePreventRemove,
  useRoute,
  type NavigationAction,
} from '@react-navigation/native'
import { useContext, useEffect, useEffectEvent, useReducer, type Ref } from 'react'
import { askBeforeLeaving, KeptUnitContext } from '../../utils/units'
import { bringToFront, closeScreen, type Place } from './closeScreen'
import { followLeaving, quiet, type Wish } from './leaving'

export interface PreventBackHandle {
  /** Leaves without a question, as after a save: goes back, or does `go`. */
  leave: (go?: () => void) => void
  /** The same, with the whole stack that the screen is in. */
  leaveStack: () => void
}

export interface LeavingOptions {
  ref?: Ref<PreventBackHandle>
  hasUnsavedChanges: boolean
  /** The screen closes when the app goes on to another unit, unless it keeps its own. */
  isOfUnit?: boolean
  /** Called just before the question shows. */
  onOpen?: () => void
}

/** Holds the screen while it has unsaved changes, and tells whether the resident has to be asked. */
export function useLeaving({ ref, hasUnsavedChanges, isOfUnit = false, onOpen }: LeavingOptions) {
  const navigation = useNavigation()
  const { goBack } = navigation
  const { key } = useRoute()
  const isFocused = useIsFocused()
  const [state, report] = useReducer(followLeaving, quiet)
  const isGuarded = hasUnsavedChanges && state.step !== 'closed'
  if (state.step === 'leaving' && !isFocused) report({ type: 'covered' })

  const hold = (wish: Wish) => {
    onOpen?.()
    report({ type: 'held', wish })
  }
  const holdAction = (action: NavigationAction) => hold({ go: () => goOn(navigation, key, action) })
  usePreventRemove(isGuarded && isFocused && state.step !== 'leaving', ({ data }) => holdAction(data.action))

  const holdBeneath = useEffectEvent((event: RemoveEvent) => {
    const { action } = event.data
    if (!isGuarded || isFocused || action.type !== 'NAVIGATE' || isOwnStep(navigation, key, action)) return
    event.preventDefault()
    bringToFront(navigation)
    holdAction(action)
  })
  useEffect(() => navigation.addListener('beforeRemove', (event) => holdBeneath(event)), [navigation])

  const answerLater = useEffectEvent((answer: (mayLeave: boolean) => void) => {
    bringToFront(navigation)
    hold({ go: () => {}, answer })
  })
  const keptUnit = useContext(KeptUnitContext)
  const goesWithUnit = isOfUnit && !keptUnit
  useEffect(() => {
    if (!isGuarded) return
    return askBeforeLeaving(() => new Promise((resolve) => answerLater(resolve)), { isOfUnit: goesWithUnit })
  }, [isGuarded, goesWithUnit])

  const wish = state.step === 'leaving' ? state.wish : undefined
  useEffect(() => {
    wish?.go()
    wish?.answer?.(true)
  }, [wish])

  const leave = (go = goBack, place: Place = navigation) => {
    if (isFocused) return report({ type: 'done', go })
    // Another screen has opened above meanwhile, as by a notification: that other screen stays.
    report({ type: 'closed' })
    closeScreen(place)
  }
  const leaveStack = () => {
    const stack = navigation.getParent() ?? navigation
    leave(() => closeScreen(stack), stack)
  }
  // `useImperativeHandle` would empty the ref where a phone stops drawing the screen, which a save has to close there, too.
  useEffect(() => mergeRefs([ref])({ leave, leaveStack }))

  return {
    isAsking: state.step === 'asking',
    confirm: () => report({ type: 'yes' }),
    stay: () => {
      if (state.step === 'asking') state.wish.answer?.(false)
      report({ type: 'no' })
    },
  }
}

interface RemoveEvent {
  data: { action: NavigationAction }
  preventDefault: () => void
}

/** What a yes does: it goes one step back, unless more than that was wanted. */
function goOn(navigation: Place & { goBack: () => void }, key: string, action: NavigationAction) {
  // A link leads to a place of its own. With this screen as its source, no other page of the same editor asks again.
  if (action.type === 'NAVIGATE') navigation.dispatch({ ...action, source: key })
  // An iPhone's sheet that was pulled down closes with all its pages.
  else if (action.type === 'POP') navigation.dispatch(action)
  else navigation.goBack()
}

/** Whether a page of the same editor leads on. What opens from everywhere is no editor's step. */
const isOwnStep = (navigation: Place, key: string, { source }: NavigationAction) =>
  source === key || (navigation.getParent() && navigation.getState()?.routes.some((route) => route.key === source))
