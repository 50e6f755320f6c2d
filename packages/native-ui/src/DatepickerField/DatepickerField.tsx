import {
  Calendar,
  StaticTextField,
  useDatePickerField,
  useOwnTexts,
  type DatePickerFieldOptions,
  type StaticTextFieldProps,
} from '@habitra/shared-ui'
import { View } from 'react-native'
import { PickerAction, PickerDialog } from '../Dialog/PickerDialog'

export type DatepickerFieldProps = DatePickerFieldOptions &
  Pick<
    StaticTextFieldProps<unknown>,
    | 'labelStyle'
    | 'required'
    | 'requiredText'
    | 'error'
    | 'assistiveText'
    | 'disabled'
    | 'StartAdornment'
    | 'EndAdornment'
    | 'testID'
  > & {
    label?: string
    /** Any other than "mm/dd/yyyy" stands for "yyyy-mm-dd". */
    format?: string
  }

/** A date that is chosen in a calendar of its own dialog. */
export function DatepickerField(props: DatepickerFieldProps) {
  const { label, format = 'mm/dd/yyyy' } = props
  const { close } = useOwnTexts({ close: 'Close' }, { close: 'Cerrar' })
  const { inputProps, popoverProps, calendarProps } = useDatePickerField({
    ...props,
    format: format === 'mm/dd/yyyy' ? format : 'yyyy-mm-dd',
  })
  return (
    <>
      <StaticTextField {...props} {...inputProps} />
      <PickerDialog {...popoverProps} title={label}>
        <View style={{ width: 288 }}>
          <Calendar name="datepickerfield-calendar" {...calendarProps} />
        </View>
        <PickerAction type="cancel" text={close} onPress={popoverProps.onClose} />
      </PickerDialog>
    </>
  )
}
