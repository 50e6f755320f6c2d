import { useTheme } from '@habitra/tokens'
import { useState, type ReactNode, type RefObject } from 'react'
import { View } from 'react-native'
import { FieldBox, type FieldBoxProps } from '../field/FieldBox'
import { getFieldAria, getFieldState, type FieldProps } from '../field/fieldState'
import { useTextInputAdornment, type AdornmentComponent } from '../field/useTextInputAdornment'
import { useTextInputStyles } from '../field/useTextInputStyles'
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
  const frame = {
    minHeight: 56,
    paddingLeft: spacing.md,
    // Below the label.
    paddingTop: 26,
    paddingBottom: spacing.xxs,
    ...look.containerStyle,
    // Here the keyboard's place counts for more than the error, which the line below tells, too.
    ...(isFocused && { borderColor: colors.inputStrokeFocused }),
  }
  return (
    <FieldBox
      {...box}
      label={label}
      labelStyle={look.labelStyle}
      labelLine={{ right: frame.paddingRight }}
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
      {(naming) => (
        <View {...naming} role="group" aria-label={name} style={frame}>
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
            aria={getFieldAria(getFieldState({ required, disabled, loading, error }))}
          >
            {children}
          </SegmentedInputs>
        </View>
      )}
    </FieldBox>
  )
}
