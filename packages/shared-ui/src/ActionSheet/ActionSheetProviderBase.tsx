import { usePressEsc, useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useEffect, useRef, useState, type ComponentType, type PropsWithChildren, type RefObject } from 'react'
import { BackHandler, Platform, type View } from 'react-native'
import { OverScreens } from '../OverScreens'
import type { PositionAwarePortalProps } from '../Platform'
import { ActionSheetBase, type ActionSheetBaseProps } from './ActionSheetBase'
import { BottomSheet } from './BottomSheet'
import { ActionSheetContext, type ActionSheetAction, type ActionSheetContextValue } from './context'

interface ActionSheetProviderBaseProps extends PropsWithChildren {
  /** For the browser. */
  cancelText?: string
  ActionSheet?: ComponentType<ActionSheetBaseProps>
  /** For the browser: puts its content over everything. */
  Portal?: ComponentType<PropsWithChildren>
  /** For the browser's wide windows: puts its content beside the trigger. */
  PositionAwarePortal?: ComponentType<PositionAwarePortalProps>
}

/** Holds the one sheet that the triggers below it open by `useActionSheet`. */
export function ActionSheetProviderBase({
  children,
  cancelText,
  ActionSheet = ActionSheetBase,
  Portal,
  PositionAwarePortal,
}: ActionSheetProviderBaseProps) {
  const { shadows } = useTheme()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const { sheet, onClosed, context } = useSheet(isNarrow)
  const { actions, description, onCancel } = context

  const drawSheet = () => {
    if (!sheet) return null
    const content = { targetId: sheet.targetId, actions, description, onCancel }
    const bottomSheet = { ...content, ActionSheet, isOpen: !sheet.isClosing, onClosed }
    if (Platform.OS !== 'web') {
      return (
        <OverScreens visible modal>
          <BottomSheet {...bottomSheet} />
        </OverScreens>
      )
    }
    if (!isNarrow && PositionAwarePortal) {
      return (
        <PositionAwarePortal
          visible
          onClose={() => onCancel(sheet.targetId)}
          targetRef={sheet.anchor}
          placement="bottom-end"
          offset={{ skidding: 0, distance: 8 }}
          flip
          captureEvent={false}
        >
          <ActionSheet {...content} containerStyle={shadows.lg} />
        </PositionAwarePortal>
      )
    }
    return (
      Portal && (
        <Portal>
          <BottomSheet {...bottomSheet} cancelText={cancelText} />
        </Portal>
      )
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
  /** On its way out. */
  isClosing?: boolean
}

function useSheet(slidesOut: boolean) {
  const [sheet, setSheet] = useState<Sheet>()
  const [actions, setActions] = useState<readonly ActionSheetAction[]>([])
  const [description, setDescription] = useState('')
  const anchors = useRef(new Map<string, View>())

  const onOpen = (targetId: string) =>
    setSheet({ targetId, anchor: { current: anchors.current.get(targetId) ?? null } })

  const onCancel = (targetId: string) => {
    setSheet((shown) => {
      if (shown?.targetId !== targetId) return shown
      return slidesOut ? { ...shown, isClosing: true } : undefined
    })
    // The keyboard goes on from where it came.
    if (Platform.OS === 'web' && sheet?.targetId === targetId) anchors.current.get(targetId)?.focus()
  }

  /** Opened again meanwhile, a sheet stays. */
  const onClosed = () => setSheet((shown) => (shown?.isClosing ? undefined : shown))

  const cancelShown = () => {
    if (sheet && !sheet.isClosing) onCancel(sheet.targetId)
  }
  usePressEsc(sheet !== undefined, cancelShown)
  useBackButton(sheet !== undefined, cancelShown)

  const addTargetRef = (targetId: string) => (view: View | null) => {
    if (view) anchors.current.set(targetId, view)
    else anchors.current.delete(targetId)
  }

  const isOpen = sheet ? { [sheet.targetId]: true } : {}
  const context: ActionSheetContextValue = {
    isOpen,
    onOpen,
    onCancel,
    actions,
    setActions,
    description,
    setDescription,
    addTargetRef,
  }
  return { sheet, onClosed, context }
}

/** The phone's own button; while it is listened to, nobody else gets its presses. */
function useBackButton(active: boolean, onPress: () => void) {
  useEffect(() => {
    if (!active || Platform.OS === 'web') return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onPress()
      return true
    })
    return () => subscription.remove()
  }, [active, onPress])
}
