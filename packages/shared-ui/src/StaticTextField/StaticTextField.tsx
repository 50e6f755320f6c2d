/*
 * Wraps `StaticFieldBase` with the adornments and looks of a text input. The props are first read
 * for the adornment hook, whose result feeds the style hook; both results then go to the base.
 * Clearing is left to the owner of the value, as the field keeps no copy of its own.
 */
import { isTruthy } from '@habitra/utils'
import { useRef, type ReactNode } from 'react'
import type { View } from 'react-native'
import type { FieldProps } from '../field/fieldState'
import { useTextInputAdornment, type AdornmentComponent } from '../field/useTextInputAdornment'
import { useTextInputStyles } from '../field/useTextInputStyles'
import { StaticFieldBase, type StaticFieldBaseProps } from './StaticFieldBase'

export interface StaticTextFieldProps<Value>
  extends FieldProps, Omit<StaticFieldBaseProps<Value>, 'ref' | 'startAdornment' | 'endAdornment'> {
  StartAdornment?: AdornmentComponent
  EndAdornment?: AdornmentComponent
  /** Comes last: a button, say. */
  endAdornment?: ReactNode
  clearable?: boolean
  onClear?: () => void
}

/** Looks like a text field and is pressed like a button: for a value to read, or one that is chosen elsewhere. */
export function StaticTextField<Value>({
  required,
  requiredText,
  error,
  StartAdornment,
  EndAdornment,
  endAdornment: lastAdornment,
  clearable,
  onClear,
  ...props
}: StaticTextFieldProps<Value>) {
  // Read without being taken out of `props`, because the base needs them as well.
  const { value, disabled, loading } = props
  const boxRef = useRef<View>(null)
  const adornments = useTextInputAdornment({
    disabled,
    error,
    hasValue: isTruthy(value),
    clearable,
    onClearInput: () => {
      onClear?.()
      // The button goes with the value.
      boxRef.current?.focus()
    },
    StartAdornment,
    EndAdornment,
    endAdornment: lastAdornment,
  })
  const { startAdornment, endAdornment } = adornments
  // With no start adornment, `loading` takes its place here, for the styles only; the base still
  // gets the real `startAdornment`.
  const look = useTextInputStyles({
    required,
    requiredText,
    disabled,
    loading,
    error,
    ...adornments,
    startAdornment: startAdornment ?? loading,
  })

  // `props` is spread last, so a `helperText` or `labelStyle` from the caller replaces the
  // computed one.
  return (
    <StaticFieldBase
      ref={boxRef}
      startAdornment={startAdornment}
      endAdornment={endAdornment}
      containerStyle={look.containerStyle}
      labelStyle={look.labelStyle}
      helperText={look.helperText}
      helperTextColor={look.helperTextColor}
      {...props}
    />
  )
}
