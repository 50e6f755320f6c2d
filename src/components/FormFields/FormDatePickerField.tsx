import { useFormDatePickerField, useSetFieldTouched } from '@habitra/forms'
import type { Locale } from 'date-fns'
import { useFormatDate } from '../../hooks/language'
import { DateDrawerField, type DateDrawerFieldProps } from './DateDrawerField'

type FormDatePickerFieldProps = Omit<Parameters<typeof useFormDatePickerField>[0], 'onClose'> &
  Omit<DateDrawerFieldProps, 'picker' | 'error' | 'locale'>

/** Keeps a date in the form, or with `valueAsDate` off its text. */
export function FormDatePickerField(props: FormDatePickerFieldProps) {
  const { dateFnsLocale } = useFormatDate()
  const setTouched = useSetFieldTouched(props.name)
  const picker = useFormDatePickerField({ ...props, onClose: () => setTouched(true) })
  return <DateDrawerField {...props} locale={withShortMonths(dateFnsLocale)} picker={picker} />
}

/** The drawer is narrow for "September"; Spanish writes the names of months and days small. */
function withShortMonths(locale: Locale): Locale {
  const { month, day } = locale.localize
  return {
    ...locale,
    localize: {
      ...locale.localize,
      month: (value, options) => capitalise(month(value, { ...options, width: 'abbreviated' })),
      day: (value, options) => capitalise(day(value, options)),
    },
  }
}

const capitalise = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase()
