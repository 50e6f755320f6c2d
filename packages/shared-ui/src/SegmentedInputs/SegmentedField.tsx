import { useWebEvent } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { useRef, useState, type ReactNode, type RefObject } from 'react'
import { View } from 'react-native'
import { FieldBox, type FieldBoxProps } from '../field/FieldBox'
import { getFieldAria, getFieldState, type FieldProps } from '../field/fieldState'
import { useTextInputAdornment, type AdornmentComponent } from '../field/useTextInputAdornment'
import { adornmentInset, useTextInputStyles } from '../field/useTextInputStyles'
import { SegmentedInputs, type SegmentedInputsActions } from './SegmentedInputs'

export interface SegmentedFieldProps
  extends FieldProps, Pick<FieldBoxProps, 'assistiveText' | 'assistiveTextStatus' | 'testID' | 'style'> {
  label?: string
  StartAdornment?: AdornmentComponent
  EndAdornment?: AdornmentComponent
  /** A ready view, for what isn't drawn like an icon. */
  endAdornment?: ReactNode
  /** Of any box: also on the way from one to the next. */
  onBlur?: () => void
  /** Going on from the last box. */
  onSubmitEditing?: () => void
}

interface Props extends SegmentedFieldProps {
  actions: RefObject<SegmentedInputsActions | null>
  /** What screen readers call the boxes together. */
  name: string
  /** Whether there is something to clear. */
  hasValue: boolean
  onClear: () => void
  /** The label is small while no box has the focus, too. */
  hasSmallLabel?: boolean
  /** The boxes, and what stands between them. */
  children: ReactNode
}

/** A field for a value that is typed in parts. */
export function SegmentedField({
  actions,
  name,
  label,
  hasValue,
  onClear,
  hasSmallLabel = false,
  required,
  requiredText,
  disabled,
  loading,
  error,
  StartAdornment,
  EndAdornment,
  endAdornment,
  onBlur,
  onSubmitEditing,
  children,
  ...box
}: Props) {
  const { colors, spacing } = useTheme()
  const [isFocused, setFocused] = useState(false)
  const focus = () => actions.current?.focus()
  const frameRef = useRef<View>(null)
  // In a browser, a press beside the boxes is meant for them.
  useWebEvent(frameRef, 'click', ({ target }) => {
    if (!(target instanceof HTMLInputElement)) focus()
  })
  const adornments = useTextInputAdornment({
    disabled,
    error,
    hasValue,
    onClearInput: () => {
      onClear()
      focus()
    },
    StartAdornment,
    EndAdornment,
    endAdornment,
  })
  const startAdornment = adornments.startAdornment ?? loading
  const look = useTextInputStyles({
    ...{ required, requiredText, disabled, loading, error, isFocused, ...adornments },
    startAdornment,
  })
  const paddingLeft = look.containerStyle.paddingLeft ?? spacing.md
  const mostEndIcons = EndAdornment || endAdornment ? 3 : 2
  const frame = {
    minHeight: 56,
    // Below the label.
    paddingTop: 26,
    paddingBottom: spacing.xxs,
    ...look.containerStyle,
    paddingLeft,
    // Icons come and go while somebody types, and a disabled field has one at its start instead: the boxes stay on their
    // lines.
    paddingRight: adornmentInset + 32 * (mostEndIcons - 1) - (StartAdornment ? 0 : paddingLeft - spacing.md),
    // Here the keyboard's place counts for more than the error, which the line below tells, too.
    ...(isFocused && { borderColor: colors.inputStrokeFocused }),
  }
  return (
    <FieldBox
      {...box}
      label={label}
      labelStyle={look.labelStyle}
      labelLine={{ right: look.containerStyle.paddingRight }}
      onLabelPress={focus}
      getLabelTopPosition={() => 4}
      isFocused={isFocused}
      hasValue={hasSmallLabel}
      helperText={look.helperText}
      helperTextColor={look.helperTextColor}
      startAdornment={adornments.startAdornment}
      endAdornment={loading ? undefined : adornments.endAdornment}
      disabled={disabled}
      loading={loading}
    >
      {({ 'aria-describedby': describedBy, accessibilityHint: hint }) => (
        <View ref={frameRef} role="group" aria-label={name} style={frame}>
          <SegmentedInputs
            actions={actions}
            onFocus={() => setFocused(true)}
            onBlur={() => {
              setFocused(false)
              onBlur?.()
            }}
            onSubmitEditing={onSubmitEditing}
            disabled={disabled || loading}
            name={name}
            hint={hint}
            aria={{
              ...getFieldAria(getFieldState({ required, disabled, loading, error })),
              'aria-describedby': describedBy,
            }}
          >
            {children}
          </SegmentedInputs>
        </View>
      )}
    </FieldBox>
  )
}
