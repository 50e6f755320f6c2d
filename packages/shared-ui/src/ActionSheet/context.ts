import type { IconComponent } from '@habitra/icons'
import { createContext, type RefCallback } from 'react'
import type { View } from 'react-native'

export interface ActionSheetHelpers {
  /** Closes the sheet that the action was pressed in; an action that doesn't call it leaves the sheet open. */
  onClose: () => void
}

/** To run an action outside any sheet. */
export const helpersNoop: ActionSheetHelpers = { onClose: () => undefined }

export interface ActionSheetAction {
  label: string
  onPress: (helpers: ActionSheetHelpers) => void
  destructive?: boolean
  iconLeft?: IconComponent
  iconRight?: IconComponent
}

/** The sheets of all triggers, by the id of each. */
export interface ActionSheetContextValue {
  isOpen: Record<string, boolean>
  onOpen: (targetId: string) => void
  onCancel: (targetId: string) => void
  /** What the open sheet offers, and below what heading: set by the trigger that opens it. */
  actions: readonly ActionSheetAction[]
  setActions: (actions: readonly ActionSheetAction[]) => void
  description: string
  setDescription: (description: string) => void
  /** Gives the ref for the trigger's view, beside which a wide window shows the sheet. */
  addTargetRef: (targetId: string) => RefCallback<View>
}

/** Without a provider no sheet opens. */
export const ActionSheetContext = createContext<ActionSheetContextValue>({
  isOpen: {},
  onOpen: () => undefined,
  onCancel: () => undefined,
  actions: [],
  setActions: () => undefined,
  description: '',
  setDescription: () => undefined,
  addTargetRef: () => () => undefined,
})
