/*
 * Shows a date as a static field that opens a calendar in a popover. useDatePickerField takes the
 * properties and returns three sets, for the field, the popover and the calendar, which this
 * component only hands on.
 */
import {
  Calendar,
  Popover,
  StaticTextField,
  useDatePickerField,
  useTheme,
  type DatePickerFieldOptions,
  type StaticTextFieldProps,
} from '@habitra/shared-ui'
import { useRef } from 'react'
import { View } from 'react-native'
import { PickerPanel } from '../fields/PickerPanel'
import { useDateTexts } from './strings'

/**
 * What the caller may set on the field itself; these are picked by name, so the options of the
 * hook do not end up on it.
 */
type FieldSettings = Pick<
  StaticTextFieldProps<unknown>,
  | 'label'
  | 'labelStyle'
  | 'required'
  | 'requiredText'
  | 'disabled'
  | 'error'
  | 'assistiveText'
  | 'StartAdornment'
  | 'EndAdornment'
>

export type DatePickerFieldProps = DatePickerFieldOptions & FieldSettings

/** A date that is chosen in a calendar. */
export function DatePickerField(props: DatePickerFieldProps) {
  const { label, labelStyle, required, requiredText, disabled, error, assistiveText } = props
  const { StartAdornment, EndAdornment } = props
  const { spacing } = useTheme()
  // Names the popover for screen readers when the label is not a plain string.
  const { calendar } = useDateTexts()
  // inputProps are spread last on the field and win over the settings picked above.
  const { inputProps, popoverProps, calendarProps } = useDatePickerField(props)
  // The popover is placed against this wrapper around the field.
  const anchor = useRef<View>(null)
  return (
    <>
      <View ref={anchor}>
        <StaticTextField
          {...{ label, required, requiredText, disabled, error, assistiveText }}
          // Without a style the label has the colours of its state.
          {...(labelStyle && { labelStyle })}
          {...{ StartAdornment, EndAdornment }}
          {...inputProps}
        />
      </View>
      <Popover
        {...popoverProps}
        aria-label={typeof label === 'string' ? label : calendar}
        targetRef={anchor}
        offset={{ skidding: 0, distance: -spacing.md }}
      >
        <PickerPanel width={400}>
          <Calendar name="DatePickerField-calendar" {...calendarProps} />
        </PickerPanel>
      </Popover>
    </>
  )
}
