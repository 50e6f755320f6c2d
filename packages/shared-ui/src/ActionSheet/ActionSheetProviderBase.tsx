import { usePressEsc, useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useRef, useState, type ComponentType, type PropsWithChildren, type RefObject } from 'react'
import type { View } from 'react-native'
import { useModalComponent, type PositionAwarePortalProps } from '../Platform'
import { ActionSheetBase, type ActionSheetBaseProps } from './ActionSheetBase'
import { BottomSheet } from './BottomSheet'
import { ActionSheetContext, type ActionSheetAction, type ActionSheetContextValue } from './context'

interface ActionSheetProviderBaseProps extends PropsWithChildren {
  /** For the browser. */
  cancelText?: string
  ActionSheet?: ComponentType<ActionSheetBaseProps>
  /** For the browser's wide windows: puts its content beside the trigger. */
  PositionAwarePortal?: ComponentType<PositionAwarePortalProps>
}

/** Holds the one sheet that the triggers below it open by `useActionSheet`. */
export function ActionSheetProviderBase({
  children,
  cancelText,
  ActionSheet = ActionSheetBase,
  PositionAwarePortal,
}: ActionSheetProviderBaseProps) {
  const { shadows } = useTheme()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const Portal = isNarrow ? undefined : PositionAwarePortal
  const { sheet, context } = useSheet(Portal !== undefined)
  const { actions, description, onCancel } = context
  const Modal = useModalComponent()

  const drawSheet = () => {
    if (!sheet) return null
    const content = { targetId: sheet.targetId, actions, description, onCancel }
    if (!Portal) {
      const bottomSheet = { ...content, ActionSheet, isOpen: sheet.isOpen, cancelText }
      return Modal && <BottomSheet {...bottomSheet} Modal={Modal} />
    }
    return (
      <Portal
        visible={sheet.isOpen}
        onClose={() => onCancel(sheet.targetId)}
        targetRef={sheet.anchor}
        placement="bottom-end"
        offset={{ skidding: 0, distance: 8 }}
        flip
        captureEvent={false}
      >
        {sheet.isOpen && <ActionSheet {...content} containerStyle={shadows.lg} />}
      </Portal>
    )
  }

  return (
    <ActionSheetContext value={context}>
      {children}
      {drawSheet()}
    </ActionSheetContext>
  )
}

interface Sheet {
  targetId: string
  anchor: RefObject<View | null>
  /** A closed sheet stays until it has gone out of sight. */
  isOpen: boolean
}

/** `isPopover`: the sheet stands beside its trigger, where nothing else sees to its keys. */
function useSheet(isPopover: boolean) {
  const [sheet, setSheet] = useState<Sheet>()
  const [actions, setActions] = useState<readonly ActionSheetAction[]>([])
  const [description, setDescription] = useState('')
  const anchors = useRef(new Map<string, View>())

  const onOpen = (targetId: string) =>
    setSheet({ targetId, anchor: { current: anchors.current.get(targetId) ?? null }, isOpen: true })

  const onCancel = (targetId: string) => {
    // An action may close its sheet late, when another has taken its place.
    setSheet((shown) => (shown?.targetId === targetId ? { ...shown, isOpen: false } : shown))
    // The keyboard goes on from where it came.
    if (isPopover && sheet?.targetId === targetId) anchors.current.get(targetId)?.focus()
  }
  usePressEsc(isPopover && sheet?.isOpen === true, () => sheet && onCancel(sheet.targetId))

  const addTargetRef = (targetId: string) => (view: View | null) => {
    if (view) anchors.current.set(targetId, view)
    else anchors.current.delete(targetId)
  }

  const context: ActionSheetContextValue = {
    isOpen: sheet ? { [sheet.targetId]: sheet.isOpen } : {},
    onOpen,
    onCancel,
    actions,
    setActions,
    description,
    setDescription,
    addTargetRef,
  }
  return { sheet, context }
}
