/*
 * Wraps an entry so that its removal takes two steps. The entry's own content comes from
 * `children`, which receives the finished remove button and places it. Pressing that button makes
 * `useConfirmRemove` show the question, which takes the place of the content and either calls
 * `onRemoveFile` or cancels.
 */
import { TrashX } from '@habitra/icons'
import { usePrevious } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { moveFocusOn } from '@habitra/utils'
import { useLayoutEffect, useRef, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { PressableOpacity, touchReach } from '../PressableOpacity'
import { useUploadTexts } from './texts'
import { UploadListItemConfirmRemoval, UploadListItemContainer } from './UploadListItem'
import { useConfirmRemove } from './useConfirmRemove'

/**
 * The row doesn't look inside `file` but hands it to the question as it is, so any kind of item
 * works. That is why the name comes separately.
 */
interface RemovableListItemProps<Item> {
  file: Item
  onRemoveFile: (file: Item) => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** Of the entry, for screen readers. */
  name: string
  /** What the entry shows, with the button that asks the resident. */
  children: (removeButton: ReactNode) => ReactNode
}

/** An entry in a list of uploads that goes after a question. */
export function RemovableListItem<Item>({
  file,
  onRemoveFile,
  disabled,
  style,
  name,
  children,
}: RemovableListItemProps<Item>) {
  const { colors } = useTheme()
  const { removeNamed } = useUploadTexts()
  // On the outer view, which stays mounted while its content changes between entry and question.
  const row = useRef<View>(null)
  const { showConfirm, onConfirmRemove, onCancelConfirmRemove } = useConfirmRemove()
  const wasAsked = usePrevious(showConfirm)
  // The button that was pressed has gone.
  useLayoutEffect(() => {
    // Without this, keyboard and screen reader users would lose their place in both directions, on
    // asking and on cancelling. At the first render `wasAsked` is undefined, so a new row leaves
    // the focus alone.
    if (wasAsked !== undefined && wasAsked !== showConfirm) moveFocusOn(row.current)
  })
  // A field that becomes disabled during the question shows the entry again, with its button
  // disabled, so nothing can be confirmed.
  return (
    <View ref={row} style={style}>
      <UploadListItemContainer disabled={disabled}>
        {showConfirm && !disabled ? (
          <UploadListItemConfirmRemoval {...{ file, onRemoveFile, onCancelConfirmRemove }} />
        ) : (
          children(
            <PressableOpacity
              role="button"
              aria-label={removeNamed(name)}
              disabled={disabled}
              onPress={onConfirmRemove}
              style={touchReach(10, 8)}
            >
              <TrashX size={24} color={disabled ? colors.iconDisabled : colors.errorPrimary} />
            </PressableOpacity>,
          )
        )}
      </UploadListItemContainer>
    </View>
  )
}
