import {
  Calendar,
  DialogAction,
  StaticTextField,
  useDatePickerField,
  useOwnTexts,
  type CalendarProps,
  type StaticTextFieldProps,
} from '@habitra/shared-ui'
import { View } from 'react-native'
import { PickerDialog } from '../Dialog/PickerDialog'

export interface DatepickerFieldProps
  extends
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
    >,
    Omit<CalendarProps, 'ref' | 'name' | 'locale' | 'selectedDate' | 'onChangeDate' | 'border' | 'testID'> {
  label?: string
  value?: Date
  /** Nothing when the field is cleared. */
  onChangeDate: (date?: Date) => void
  /** The calendar was closed, be it by a choice. */
  onClose: () => void
  /** Any other than "mm/dd/yyyy" stands for "yyyy-mm-dd". */
  format?: string
  closeOnChange?: boolean
}

/** A date that is chosen in a calendar of its own dialog. */
export function DatepickerField({
  value,
  onChangeDate,
  onClose,
  format = 'mm/dd/yyyy',
  closeOnChange,
  startOfWeekDayIndex,
  filterDate,
  minDate,
  maxDate,
  excludeDates,
  includeDates,
  ...field
}: DatepickerFieldProps) {
  const { close } = useOwnTexts({ close: 'Close' }, { close: 'Cerrar' })
  const { inputProps, popoverProps, calendarProps } = useDatePickerField({
    value,
    onChangeDate,
    onClose,
    closeOnChange,
    startOfWeekDayIndex,
    filterDate,
    minDate,
    maxDate,
    excludeDates,
    includeDates,
    format: format === 'mm/dd/yyyy' ? format : 'yyyy-mm-dd',
  })
  return (
    <>
      <StaticTextField {...field} {...inputProps} />
      <PickerDialog {...popoverProps} title={field.label}>
        <View style={{ width: 288 }}>
          <Calendar name="datepickerfield-calendar" {...calendarProps} />
        </View>
        <DialogAction type="cancel" text={close} onPress={popoverProps.onClose} style={{ width: 280 }} />
      </PickerDialog>
    </>
  )
}
