import { StaticTextField, useKitTexts, type StaticTextFieldProps } from '@habitra/shared-ui'
import { PickerAction, PickerDialog } from '../Dialog/PickerDialog'
import { TimePicker } from './TimePicker'
import { useTimePickerField, type TimePickerFieldOptions } from './useTimePickerField'

export interface TimePickerFieldProps
  extends
    TimePickerFieldOptions,
    Pick<
      StaticTextFieldProps<string>,
      'labelStyle' | 'required' | 'requiredText' | 'error' | 'assistiveText' | 'style' | 'testID'
    > {
  label?: string
  is24Hour?: boolean
}

/** A time of day that is chosen on a clock. */
export function TimePickerField({ onChange, onClose, onConfirm, getNow, is24Hour, ...field }: TimePickerFieldProps) {
  const texts = useKitTexts()
  const picker = useTimePickerField({ ...field, onChange, onClose, onConfirm, getNow })
  return (
    <>
      <StaticTextField {...field} {...picker.inputProps} />
      <PickerDialog {...picker.popoverProps} title={field.label}>
        <TimePicker {...picker.pickerProps} is24Hour={is24Hour} />
        <PickerAction text={texts.ok} onPress={picker.confirm} />
        <PickerAction type="cancel" text={texts.cancel} onPress={picker.popoverProps.onClose} />
      </PickerDialog>
    </>
  )
}
