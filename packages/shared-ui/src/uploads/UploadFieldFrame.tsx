/*
 * Builds what the upload fields share: label, box, hidden browser chooser, drop target, helper
 * line and error dialog. The field passes its content as children and its logic as `upload`.
 * Chosen and dropped files both reach `upload.onChange`, while files that the drop target refuses
 * are reported through `upload.onError`. The frame holds no files, just the drag state and the
 * last alert text.
 */
import { useMergedRef, useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme, type TextVariation } from '@habitra/tokens'
import { useId, useState, type PropsWithChildren, type Ref, type RefObject } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { AlertDialogBase, Dialog } from '../Dialog'
import { CheckboxLabel, TextInputFieldHelperText, useTextInputStyles } from '../field'
import type { FieldProps } from '../field/fieldState'
import { PressableOpacity } from '../PressableOpacity'
import { WhileLoading } from '../Skeleton'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { GeneralUploadInput } from './GeneralUploadInput'
import { useUploadTexts } from './texts'
import type { UploadErrorCategory, UploadKind } from './types'
import { UploadArea } from './UploadArea'
import { useDroppableView } from './useDroppableView'

/** What the fields for files and for images take for their looks. */
export interface UploadFieldLooks extends Omit<FieldProps, 'loading'> {
  label?: string
  labelVariation?: TextVariation
  testID?: string
  /** Of the box. */
  style?: StyleProp<ViewStyle>
}

/**
 * `type`, `accept`, `multiple` and `maxSize` are needed here for dropped files, which don't pass
 * through the browser's chooser and its filter.
 */
interface UploadFieldFrameProps extends PropsWithChildren<UploadFieldLooks> {
  type: UploadKind
  accept?: readonly string[]
  multiple: boolean
  /** In kilobytes of 1024 bytes. */
  maxSize: number
  /** Said while files are held over the field. */
  dropLabel: string
  /**
   * The part of an upload hook that the frame needs. `hiddenInput` is filled by the chooser drawn
   * here, and the hook can then open it with a click.
   */
  upload: {
    hiddenInput: RefObject<HTMLInputElement | null>
    onChange: (files: File[]) => void
    onError: (type: UploadKind, category: UploadErrorCategory) => void
    onDismissError: () => void
  }
  /** Shown in a dialog. */
  alert?: string
  /** To the box. */
  ref?: Ref<View>
}

/** A box for uploads, which takes files that are dropped on it, with its label and the line below. */
export function UploadFieldFrame({
  label,
  labelVariation,
  required,
  requiredText,
  disabled = false,
  error,
  testID,
  style,
  type,
  accept,
  multiple,
  maxSize,
  dropLabel,
  upload,
  alert,
  ref,
  children,
}: UploadFieldFrameProps) {
  const { colors, rounding } = useTheme()
  const texts = useUploadTexts()
  // Unique to this field, so several on one screen don't point to each other's helper line.
  const helperTextID = useId()
  const field = useTextInputStyles({ required, requiredText, disabled, error })
  // On its way out, the dialog still says what it did.
  const [told, setTold] = useState(alert)
  // Set during rendering, so React starts over with the new text before it draws anything. The
  // comparison ends the loop. When `alert` goes from a message to undefined, `told` keeps the
  // message while `visible` turns false.
  if (alert && alert !== told) setTold(alert)
  const { hiddenInput, onChange, onError, onDismissError } = upload
  // Gets the same handler as the chooser below, plus `disabled`, since a drop has no button that
  // could be switched off.
  const { viewRef, isDraggingOver } = useDroppableView({
    ...{ multiple, accept, maxSize, type, disabled, onChange, onError },
  })
  // While files are held over the box, neither the children nor the cover take pointer events. The
  // box itself stays the target, where moving onto a child would otherwise count as leaving it.
  // The cover lies over the content without replacing it, so entries keep their state and scroll
  // position. `aria-describedby` is set only when there is a helper text to point to.
  return (
    <View
      testID={testID}
      role="group"
      aria-label={label}
      aria-describedby={field.helperText && helperTextID}
      aria-disabled={disabled}
    >
      {label ? (
        <CheckboxLabel variation={labelVariation} style={{ marginBottom: 8 }}>
          {label}
        </CheckboxLabel>
      ) : null}
      <View
        ref={useMergedRef(viewRef, ref)}
        style={[field.containerStyle, { padding: 16 }, isDraggingOver && { borderStyle: 'dashed' }, style]}
      >
        <View style={{ pointerEvents: isDraggingOver ? 'none' : 'auto' }}>{children}</View>
        <GeneralUploadInput {...{ hiddenInput, onChange, multiple, accept }} />
        {isDraggingOver && (
          <View
            style={{
              position: 'absolute',
              inset: 0,
              justifyContent: 'center',
              borderRadius: rounding.md,
              backgroundColor: colors.backgroundMuted,
              pointerEvents: 'none',
            }}
          >
            <UploadArea state="drag" dragDropLabel={dropLabel} />
          </View>
        )}
      </View>
      <TextInputFieldHelperText id={helperTextID} color={field.helperTextColor}>
        {field.helperText}
      </TextInputFieldHelperText>
      <AlertDialogBase
        Dialog={Dialog}
        title={texts.error}
        description={told}
        visible={!!alert}
        onClose={onDismissError}
      />
    </View>
  )
}

/** While a field's own entries are on their way. */
export function UploadFieldLoading({ height }: { height: number }) {
  // The caller gives the height that its content will have, so the box doesn't jump when the
  // entries arrive.
  return (
    <WhileLoading style={{ height, alignItems: 'center', justifyContent: 'center' }}>
      <ActivityIndicator size={56} />
    </WhileLoading>
  )
}

interface AddMoreButtonProps {
  text: string
  multiple: boolean
  disabled: boolean
  /** The last try brought a message. */
  hasFailed?: boolean
  /**
   * Takes no arguments, and the button calls it through a wrapper so that the press event isn't
   * taken for a source of images.
   */
  onPress: () => void
}

/** Below what a field holds. A wide window has room to say that more can be dropped, too. */
export function AddMoreButton({ text, multiple, disabled, hasFailed, onPress }: AddMoreButtonProps) {
  const { small: isSmall } = useWindowDimensionsQuery()
  const { orDragAndDrop } = useUploadTexts()
  // Disabled wins over failed. Without either it stays undefined, so that each part can fall back
  // to its own colour: the action to `primary`, the hint about dropping to `inputLabelText`.
  const color = disabled ? 'inputLabelTextDisabled' : hasFailed ? 'inputLabelTextError' : undefined
  // The hint is nested in the text of the button, so both wrap as one line of text and a press on
  // either counts.
  return (
    <PressableOpacity
      role="button"
      disabled={disabled}
      onPress={() => onPress()}
      style={{ height: 40, justifyContent: 'center' }}
    >
      <Typography {...plainText} variation="semibold.title.six" color={color ?? 'primary'}>
        {text}
        {!isSmall && (
          <Typography {...plainText} variation="semibold.title.six" color={color ?? 'inputLabelText'}>
            {` ${orDragAndDrop(multiple)}`}
          </Typography>
        )}
      </Typography>
    </PressableOpacity>
  )
}
