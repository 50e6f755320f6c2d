import { atom, useAtom, type PrimitiveAtom } from 'jotai'
import { blankAutomation } from '../automation'
import { automationReducer } from '../automationReducer'

/** The one automation that is being edited. Whoever opens the editor fills it first. */
export const currentAutomationAtom = atom(blankAutomation)
currentAutomationAtom.debugLabel = 'currentAutomationAtom'

export const useCurrentAutomation = () => useReducerAtom(currentAutomationAtom, automationReducer)

/** Each action changes what the one before it has left, also when several come at once. */
function useReducerAtom<State, Action>(
  stateAtom: PrimitiveAtom<State>,
  reducer: (state: State, action: Action) => State,
) {
  const [state, setState] = useAtom(stateAtom)
  const dispatch = (action: Action) => setState((held) => reducer(held, action))
  return [state, dispatch] as const
}
